/*
 * Checks which sounds start at a given moment by recording audio messages while the real board or
 * window is used. Listen must be called before the action under test, since only later sounds are
 * recorded.
 */
using Brevonet;
using Diorama;
using Ternalis.Tests.Windows;
using Ternalis.UI.MainMenu;
using static Ternalis.AudioParams;

namespace Ternalis.Tests.Match;

public sealed class MomentSoundTests
{
    private readonly List<(int Sound, double Time)> _heard = [];

    [Fact]
    public void A_combo_sounds_with_its_merge_and_higher_each_time()
    {
        using var game = Board.Open(9);
        Listen();
        foreach (var kind in "ABC")
        {
            Board.Pick(new string(kind, 3));
            App.Advance(1);
        }

        var merges = _heard.FindAll(sound => sound.Sound == AUDIO_ITEM_REMOVED);
        Assert.Equal(3, merges.Count);
        // The first merge has no combo sound. The second and third must each start one at the very
        // time of the merge.
        Assert.Equal([(AUDIO_COMBO_01, merges[1].Time), (AUDIO_COMBO_02, merges[2].Time)], _heard.FindAll(sound => sound.Sound is AUDIO_COMBO_01 or AUDIO_COMBO_02));
    }

    [Theory]
    [InlineData("BtnClose", 1000, AUDIO_GIVEUP, false)]
    [InlineData("BtnBuy", 0, AUDIO_ITEM_ERROR, true)]
    public void Giving_up_replaces_the_click_but_a_refusal_follows_it(string button, int coins, int sound, bool clicks)
    {
        using var game = Board.Open(9);
        Game.Player.Coins = coins;
        Game.Control.SlotReadyToFail();
        Screen.WaitFor<BackHoldUI>();
        App.Advance(1);
        // Listens only now, so that sounds from opening the window don't count as those of the
        // tap.
        Listen();

        Screen.Tap<BackHoldUI>(button);

        Assert.Contains(_heard, heard => heard.Sound == sound);
        Assert.Equal(clicks, _heard.Exists(heard => heard.Sound == AUDIO_BUTTON_CLICK));
    }

    /// <summary>
    /// The second argument of the message is the number of the sound.
    /// </summary>
    private void Listen() => MsgDispatcher.AddEventListener(GlobalEventType.AudioPlayStart, args => _heard.Add(((int)args[1], Clock.Now)));
}
