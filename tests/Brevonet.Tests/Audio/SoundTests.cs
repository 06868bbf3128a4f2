/*
 * Checks the audio managers by logging when sounds start and end, while the test moves time
 * forward by hand. Each test begins with Start, which creates a game with three generated clips,
 * hands over the table of sounds and listens for both events. Expect then advances time and
 * compares the log since the previous check. Some tests read position or volume from the audio
 * sources instead. The waits depend on the clip lengths of 1, 2 and 20 seconds, so change them
 * together.
 */
using Brevonet.Tests.Ui;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Brevonet.Tests.Audio;

public sealed class SoundTests
{
    /// <summary>
    /// Ids of the rows in HandOver, except NoRow, which has none there. The log shows these
    /// numbers: "+3" is the start of Music.
    /// </summary>
    private const int Short = 1, Long = 2, Music = 3, OtherMusic = 4, NoClip = 5, NoKind = 6, LateMusic = 7, Loop = 8, OtherLoop = 9, NoRow = 99;

    /// <summary>
    /// Events in the order they came, "+id" for a start and "-id" for an end. xUnit creates a new
    /// instance for each test, so it begins empty.
    /// </summary>
    private readonly List<string> _heard = [];

    private static UIAudioManager Sounds => UIAudioManager.Instance;

    [Fact]
    public void Sounds_play_together_one_after_another_or_not_at_all()
    {
        using var game = Start();
        var plays = Sounds.Play(AudioCompositeType.Parallel, Short, Long, NoRow, NoClip, Short)!;
        // All five entries get a play id of their own, even the missing row, the missing clip and
        // the repeated Short, though only two sounds are heard.
        Assert.Equal(5, plays.Distinct().Count());
        Expect("+1 +2 -1 -2", 3);

        // Entries that can't be played are skipped without breaking the chain: Short takes one
        // second and Long two, so both end within the four.
        Sounds.Play(AudioCompositeType.Sequence, NoRow, Short, NoKind, NoClip, Long);
        Expect("+1 -1 +2 -2", 4);
        // An unknown kind of action yields the id 0.
        Assert.Equal(0, Assert.Single(Sounds.Play(AudioCompositeType.Parallel, NoKind)!));
    }

    [Fact]
    public void New_music_waits_until_the_old_one_has_faded()
    {
        using var game = Start();
        Sounds.Play(AudioCompositeType.Single, Music);
        Expect("+3", 5);
        Sounds.Play(AudioCompositeType.Single, OtherMusic);
        // The old music takes about a second to fade. Its end, and with it the start of the next,
        // must fall between 0.9 and 1.2 seconds.
        Expect("", 0.9);
        Expect("-3 +4", 0.3);

        // The music changes twice; the one in the middle is never heard.
        Sounds.Play(AudioCompositeType.Single, Music);
        // Replaces the waiting Music while OtherMusic is still fading, so Short is what follows.
        Sounds.Play(AudioCompositeType.Single, Short);
        Expect("-4 +1 -1", 2);
        Sounds.Play(AudioCompositeType.Single, NoClip);
        // Nothing is playing any more, so this music needs no fade before it and starts within
        // half a second.
        Sounds.Play(AudioCompositeType.Single, Music);
        Expect("+3", 0.5);
    }

    [Fact]
    public void Music_that_is_stopped_while_it_swells_gets_no_louder()
    {
        using var game = Start();
        // Plays the action directly, without a manager, to get at its source. LateMusic starts at
        // second 5, so after 0.4 seconds it stands near 5.4.
        var music = new AudioLoopFadeAction(new Node("here"), LateMusic);
        music.Play();
        TestGame.Advance(0.4);
        Assert.InRange(music.GetAudioSource()!.Time, 5.2f, 5.5f);
        music.Stop();
        var volume = music.GetAudioSource()!.Volume;
        for (var i = 0; i < 5; i++)
        {
            TestGame.Advance(0.1);
            Assert.InRange(music.GetAudioSource()!.Volume, 0, volume);
        }
        // Proves that the music was stopped halfway through swelling; at full volume the loop
        // above would show little.
        Assert.InRange(volume, 0.2f, 0.5f);
    }

    [Fact]
    public void A_loop_makes_room_at_once_and_goes_on_where_it_was()
    {
        using var game = Start();
        Sounds.Play(AudioCompositeType.Single, Loop);
        Expect("+8", 5);
        Sounds.Play(AudioCompositeType.Single, OtherLoop);
        Expect("-8 +9", 6);
        // Asking for the loop that already plays neither restarts it nor logs anything.
        Sounds.Play(AudioCompositeType.Single, OtherLoop);
        Expect("", 1);

        // The loop that leaves keeps its source while it fades, hence two sources below: OtherLoop
        // has played for 6 + 0.5 seconds before and during this fade, and Loop for 5 before its
        // own.
        Sounds.Play(AudioCompositeType.Single, Loop);
        Expect("-9 +8", 0.5);

        // It has faded for one second, and resumed half a second ago.
        Assert.Equal([6.5f, 7.5f], Sources.Select(source => source.Time).Order(), (a, b) => MathF.Abs(a - b) < 0.1f);
        Sounds.StopAll();
        Expect("-8", 0.1);
        Assert.Empty(Sources);
    }

    [Fact]
    public void Music_stands_still_while_it_is_not_heard()
    {
        using var game = Start();
        Sounds.Play(AudioCompositeType.Single, Loop);
        Expect("+8", 1);
        Pilot.Focus(false);
        TestGame.Advance(10);
        Pilot.Focus(true);
        TestGame.Advance(1);
        AudioManager.Instance.SetGameVolume(0);
        TestGame.Advance(10);
        AudioManager.Instance.SetGameVolume(1);
        TestGame.Advance(1);

        // Three stretches of one second are heard, and the two waits of ten must not count in
        // full. Had the clip run on, it would be at 23 seconds, which wraps to 3 in a clip of 20,
        // so the tolerance has to stay small.
        Assert.Equal(3.4f, Assert.Single(Sources).Time, 0.1f);
    }

    [Theory]
    [InlineData(0.4f, 0)]
    [InlineData(0, 0.7f)]
    [InlineData(0.4f, 0.7f)]
    public void Silence_ends_with_the_volumes_from_before_it(float music, float sound)
    {
        using var game = Start();
        var audio = AudioManager.Instance;
        audio.SetMusicGameVolume(VoiceType.Music, music);
        audio.SetMusicGameVolume(VoiceType.Sound, sound);
        // One volume at zero is not yet silence, as the first two cases show.
        Assert.False(audio.IsMuted);

        audio.IsMuted = true;
        Assert.Equal((true, 0, 0), (audio.IsMuted, GlobalData.MusicGameVolume, GlobalData.SoundGameVolume));
        // Saved and restarted while muted, so the volumes from before must be stored along with
        // the silence.
        UserDataPrefs.OnSave();
        game.Restart();
        AudioManager.Instance.IsMuted = false;

        Assert.Equal((music, sound), (GlobalData.MusicGameVolume, GlobalData.SoundGameVolume));
    }

    [Fact]
    public void Paused_music_gives_way_to_the_next()
    {
        using var game = Start();
        Sounds.Play(AudioCompositeType.Single, Music);
        Expect("+3", 2);
        Sounds.PauseAll(true);
        Sounds.Play(AudioCompositeType.Single, OtherMusic);
        // The pause holds up neither the fade of the old music nor the start of the new.
        Expect("-3 +4", 1.2);
    }

    [Fact]
    public void Music_stops_for_an_empty_wish_and_begins_anew_after_silence()
    {
        using var game = Start();
        Sounds.Play(AudioCompositeType.Single, Music);
        Expect("+3", 2);
        // A single play without ids asks for no music, so the current one fades out.
        Sounds.Play(AudioCompositeType.Single);
        Expect("-3", 1.2);
        Sounds.Play(AudioCompositeType.Single, Music);
        Sounds.Play(AudioCompositeType.Parallel, Long);
        Expect("+3 +2", 0.5);
        Sounds.StopAll();
        Sounds.Play(AudioCompositeType.Single, OtherMusic);
        // After StopAll the next music doesn't wait for a fade. The end of Music is not in the log
        // yet at this point.
        Expect("-2 +4", 0.5);
        AudioManager.Instance.Destroy();
        // Expect has just cleared the log and no time has passed, so both events come from Destroy
        // itself. Only their number is checked.
        Assert.Equal(2, _heard.Count);
    }

    [Fact]
    public void Sounds_are_heard_again_after_all_were_cleared()
    {
        using var game = Start();
        Sounds.Play(AudioCompositeType.Parallel, Long);
        Expect("+2", 0.5);
        AudioManager.Instance.ClearNode();
        // The sounds are handed over again before the next one plays; the "-2" below belongs to
        // the sound that was cleared.
        HandOver();
        Sounds.Play(AudioCompositeType.Parallel, Short);
        Expect("-2 +1", 0.5);
    }

    [Fact]
    public void A_sound_of_the_world_goes_with_its_object()
    {
        using var game = Start();
        var bell = new Node("bell");
        SceneAudioManager.Instance.Play(AudioCompositeType.Parallel, bell, Long);
        Expect("+2", 0.5);
        bell.Destroy();
        // Long would have lasted another 1.5 seconds, so this end comes from the destroyed node.
        Expect("-2", 0.1);
        SceneAudioManager.Instance.Play(AudioCompositeType.Parallel, new Node("horn"), Short);
        Expect("+1 -1", 1.2);
    }

    [Fact]
    public void Stopping_by_kind_or_id_leaves_the_others()
    {
        using var game = Start();
        var play = Sounds.Play(AudioCompositeType.Parallel, Long, Music, Short)!;
        Expect("+2 +1 +3", 0.2);
        // The ids come back in the order of the request, so the first one is Long's.
        Sounds.StopParallelAudioByGUID(play[0]);
        Sounds.StopParallelNode((int)VoiceType.Music);
        // Long ends at once, Short by itself after its remaining 0.8 seconds, and the music last,
        // because it fades.
        Expect("-2 -1 -3", 2.5);
    }

    [Fact]
    public void A_button_clicks_once_also_when_its_window_plays_the_sound()
    {
        using var game = Start();
        Sounds.ButtonSound = Short;
        var button = new Button { Size = new(100) };
        button.AddClick(() => Sounds.Play(AudioCompositeType.Parallel, Short, Long));
        Pilot.Tap(button);
        // The click and the handler both ask for Short, but it starts only once.
        Expect("+1 +2", 0.1);
    }

    [Fact]
    public void A_button_that_answers_with_a_sound_of_its_own_does_not_click()
    {
        using var game = Start();
        Sounds.ButtonSound = Short;
        var button = new Button { Size = new(100) };
        // Unlike Play in the test above, Answer replaces the button's own sound.
        button.AddClick(() => Sounds.Answer(Long));
        Pilot.Tap(button);
        Expect("+2", 0.1);
    }

    [Fact]
    public void Paused_sounds_go_on_where_they_were()
    {
        using var game = Start();
        Sounds.Play(AudioCompositeType.Parallel, Short);
        Expect("+1", 0.5);
        Sounds.PauseAll(true);
        Expect("", 5);
        Sounds.PauseAll(false);
        // Short lasts one second: 0.5 before the pause and 0.3 now leave 0.2, so it ends within
        // the next wait.
        Expect("", 0.3);
        Expect("-1", 0.5);
    }

    [Fact]
    public void A_slider_changes_what_plays_now_and_only_its_own_kind()
    {
        using var game = Start();
        Sounds.Play(AudioCompositeType.Single, Loop);
        Sounds.Play(AudioCompositeType.Parallel, Long);
        TestGame.Advance(0.5);
        Assert.Equal([1, 1], Sources.Select(source => source.Volume));

        AudioManager.Instance.SetMusicGameVolume(VoiceType.Music, 0.4f);
        // Sorted, so that the check doesn't depend on the order of the sources.
        Assert.Equal([0.4f, 1], Sources.Select(source => source.Volume).Order());
        AudioManager.Instance.SetMusicGameVolume(VoiceType.Sound, 0.7f);
        Assert.Equal([0.4f, 0.7f], Sources.Select(source => source.Volume).Order());
    }

    [Fact]
    public void Volumes_outlive_the_program()
    {
        using var game = Start();
        AudioManager.Instance.SetGameVolume(0);
        AudioManager.Instance.SetMusicGameVolume(VoiceType.Sound, 0.5f);
        UserDataPrefs.OnSave();
        game.Restart();
        // The zero set for the whole game remains for music, while sounds keep the 0.5 that was
        // set after it.
        Assert.Equal((0, 0.5f), (GlobalData.MusicGameVolume, GlobalData.SoundGameVolume));
    }

    private static IReadOnlyList<AudioSource> Sources => Stage.Find("AudioRoot")!.All<AudioSource>();

    /// <summary>
    /// Lets time pass, then compares all events since the last check and clears them. An empty text
    /// means that nothing may start or end.
    /// </summary>
    private void Expect(string heard, double seconds)
    {
        TestGame.Advance(seconds);
        Assert.Equal(heard, string.Join(" ", _heard));
        _heard.Clear();
    }

    private TestGame Start()
    {
        // NoClip's path is left out on purpose of these files, which makes it the case of a
        // missing clip.
        var game = UiGame.Start(("audio/once/short.wav", Silence(1)), ("audio/once/long.wav", Silence(2)), ("audio/music/a.wav", Silence(20)));
        HandOver();
        MsgDispatcher.AddEventListener(GlobalEventType.AudioPlayStart, args => _heard.Add($"+{args[1]}"));
        MsgDispatcher.AddEventListener(GlobalEventType.AudioPlayEnd, args => _heard.Add($"-{args[1]}"));
        TestGame.Advance(0.1);
        return game;
    }

    /// <summary>
    /// The music rows share one clip and differ in id, kind of action or start time, so only the
    /// ids tell them apart in the log.
    /// </summary>
    private static void HandOver() => AudioManager.Instance.InitAudioManager(
    [
        new AudioData { id = Short, ResPath = "audio/once/short.wav" },
        new AudioData { id = Long, ResPath = "audio/once/long.wav" },
        new AudioData { id = Music, ResPath = "audio/music/a.wav", VoiceType = VoiceType.Music, Ptype = AudioActionType.LoopFade },
        new AudioData { id = OtherMusic, ResPath = "audio/music/a.wav", VoiceType = VoiceType.Music, Ptype = AudioActionType.LoopFade },
        new AudioData { id = LateMusic, ResPath = "audio/music/a.wav", VoiceType = VoiceType.Music, Ptype = AudioActionType.LoopFade, StartTime = 5 },
        new AudioData { id = Loop, ResPath = "audio/music/a.wav", VoiceType = VoiceType.Music, Ptype = AudioActionType.Loop },
        new AudioData { id = OtherLoop, ResPath = "audio/music/a.wav", VoiceType = VoiceType.Music, Ptype = AudioActionType.Loop },
        new AudioData { id = NoClip, ResPath = "audio/once/none.wav" },
        new AudioData { id = NoKind, ResPath = "audio/once/short.wav", Ptype = (AudioActionType)9 },
    ]);

    /// <summary>
    /// A generated tone of the given length as Base64 text; the tests use its duration, not its
    /// content.
    /// </summary>
    private static string Silence(int seconds) => Convert.ToBase64String(WavFile.Tone(seconds, rate: 8000));
}
