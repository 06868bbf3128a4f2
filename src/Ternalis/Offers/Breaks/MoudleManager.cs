using Brevonet;
using Brevonet.Console;
using Ternalis.UI;
using VyrSDK;

namespace Ternalis;

/// <summary>Decides after each level whether an ad break is shown, using the conditions in <see cref="BannerMoudleAConfig"/>.</summary>
public sealed class MoudleManager : BaseInstance<MoudleManager>
{
    private const int Interstitial = 1;

    // Skipped breaks by kind. All moments of a kind share the count.
    private readonly Dictionary<int, int> _passed = [];

    // Off on the desktop unless its settings enable them.
    public static bool AreBreaksOn => AdsManager.Instance.HasInterstitials;

    // Whether this player sees breaks. "No ads" is offered only then.
    public static bool HasBreaks =>
        ConfigMgr.Instance.dicBannerMoudleA.Values.Any(static row => row.moudle == Interstitial && Holds(row, CanBeMet))
        && AreBreaksOn;

    private static int Level => Player.CurLevel;

    public void RegistAddMessage()
    {
        foreach (var moment in Enum.GetValues<NOTFICTION>())
            new Message($"{moment}").Listen(() => MoudleTrigger((int)moment));
    }

    public void CallEvent(NOTFICTION moment) => new Message($"{moment}").Send();

    public void MoudleTrigger(int moment)
    {
        if (CLog.IsShowLog)
            NLogger.Log($"MoudleTrigger {moment}");
        foreach (var row in ConfigMgr.Instance.dicBannerMoudleA.Values.Where(row => row.id == moment))
        {
            if (!Holds(row, term => IsMet(term, row.moudle)) || row.moudle != Interstitial)
                continue;
            if (row.isPause != 0)
                UITool.ShowInterst();
            else
                UITool.ShowInterstNoPause();
            Models.Get<PopGiftModel>().CallEvent(PopMomentType.AD_Remove);
        }
    }

    private static bool Holds(BannerMoudleAConfig row, Func<EvCondit, bool> isMet)
    {
        EvCondit[] terms = [.. row.condition.Split(row.condition.Contains('&') ? '&' : '|').Select(EvCondit.Parse).OfType<EvCondit>()];
        // Evaluate all terms, because some count how often they are checked.
        var met = terms.Count(isMet);
        return row.condition.Contains('|') ? met > 0 : met == terms.Length;
    }

    private bool IsMet(EvCondit term, int kind) => CanBeMet(term) && term.mType switch
    {
        EvCondit.EveryNth => IsTurn(kind, term.mValue_1),
        EvCondit.EveryNthAboveLevel => IsTurn(kind, term.mValue_2),
        _ => true,
    };

    // Whether the term can be true at the player's level.
    private static bool CanBeMet(EvCondit term) => term.mType switch
    {
        EvCondit.Always or EvCondit.EveryNth => true,
        EvCondit.AboveLevel or EvCondit.EveryNthAboveLevel => Level > term.mValue_1,
        _ => false,
    };

    private bool IsTurn(int kind, int every)
    {
        var count = _passed.GetValueOrDefault(kind) + 1;
        _passed[kind] = count >= every ? 0 : count;
        return count >= every;
    }
}
