using Brevonet;
using Brevonet.Console;
using Ternalis.UI;

namespace Ternalis;

/// <summary>Decides at each way out of a level whether a break for advertising comes, by the conditions in <see cref="BannerMoudleAConfig"/>.</summary>
public sealed class MoudleManager : BaseInstance<MoudleManager>
{
    private const int Interstitial = 1;

    /// <summary>How often each kind of break has been passed over. All moments of a kind share it.</summary>
    private readonly Dictionary<int, int> _passed = [];

    /// <summary>Call it at each start.</summary>
    public void RegistAddMessage()
    {
        foreach (var moment in Enum.GetValues<NOTFICTION>())
            new Message($"{moment}").Listen(() => MoudleTrigger((int)moment));
    }

    public void CallEvent(NOTFICTION moment) => MsgDispatcher.SendMessage($"{moment}");

    public void MoudleTrigger(int moment)
    {
        if (CLog.IsShowLog)
            NLogger.Log($"MoudleTrigger {moment}");
        foreach (var row in ConfigMgr.Instance.dicBannerMoudleA.Values.Where(row => row.id == moment))
        {
            if (!Holds(row) || row.moudle != Interstitial)
                continue;
            if (row.isPause != 0)
                UITool.ShowInterst();
            else
                UITool.ShowInterstNoPause();
            Models.Get<PopGiftModel>().CallEvent(PopMomentType.AD_Remove);
        }
    }

    private bool Holds(BannerMoudleAConfig row)
    {
        EvCondit[] terms = [.. row.condition.Split(row.condition.Contains('&') ? '&' : '|').Select(EvCondit.Parse).OfType<EvCondit>()];
        // All are asked, for some of them count.
        var met = terms.Count(term => IsMet(term, row.moudle));
        return row.condition.Contains('|') ? met > 0 : met == terms.Length;
    }

    private bool IsMet(EvCondit term, int kind)
    {
        var level = Models.Get<GameModel>().CurLevel;
        return term.mType switch
        {
            EvCondit.Always => true,
            EvCondit.AboveLevel => level > term.mValue_1,
            EvCondit.EveryNth => IsTurn(kind, term.mValue_1),
            EvCondit.EveryNthAboveLevel => level > term.mValue_1 && IsTurn(kind, term.mValue_2),
            _ => false,
        };
    }

    private bool IsTurn(int kind, int every)
    {
        var count = _passed.GetValueOrDefault(kind) + 1;
        _passed[kind] = count >= every ? 0 : count;
        return count >= every;
    }
}
