/*
 * Checks sounds without a sound device: Mix takes the device's part and pulls samples, while
 * App.Step and App.Advance move the game. Samples are interleaved in two channels, so a second is
 * twice SoundSamples.Rate values. The tones hold a steady level of 16384, half of full scale, so a
 * single sample tells the volume: 0.5 when played plainly. Short sounds are prepared before they
 * are mixed, whereas music is decoded in the background, so its tests wait with Until.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Sounds;
using Testing;

namespace Diorama.Tests.Sounds;

public sealed class AudioTests : IDisposable
{
    private readonly TestFolder _folder = new();
    private readonly HeadlessSession _session;

    public AudioTests()
    {
        _folder.Write("tone.wav", WavFile.Tone(0.5, level: 16384));
        _folder.Write("long.wav", WavFile.Tone(2, level: 16384));
        // Lacks its last 100 bytes, so the file ends before the data its header announces.
        _folder.Write("cut.wav", WavFile.Tone(0.5)[..^100]);
        _folder.Write("beep.ogg", Read("beep.ogg"));
        _session = Headless.Start(contentFolder: _folder.Path);
    }

    public void Dispose()
    {
        // The session goes first, since it reads its content from the folder.
        _session.Dispose();
        _folder.Dispose();
    }

    [Theory]
    [InlineData("tone", 0.5)]
    [InlineData("beep", 0.35)]
    public void Lengths_are_those_of_the_decoded_sound(string path, double seconds)
    {
        var clip = Assets.Now<SoundClip>(path)!;
        clip.Prepare();
        Assert.Equal(seconds, clip.Length, 0.0001);
        // Dividing by 2 for the channels and by the rate turns the number of samples into seconds.
        Assert.Equal(seconds, clip.Samples!.Length / 2.0 / SoundSamples.Rate, 0.001);
    }

    [Fact]
    public void A_damaged_sound_is_null()
    {
        Assert.Null(Assets.Now<SoundClip>("cut"));
        App.Step();
        Assert.Contains("cut.wav", Assert.Single(_session.TakeErrors()));
    }

    /// <summary>
    /// Each row has the expected end in seconds. The tone lasts 0.5: from 0.3 on, 0.2 remain, and
    /// at double pitch it takes 0.25. A stopped voice and one without a clip end in the first step,
    /// after 0.01.
    /// </summary>
    public static TheoryData<string, Func<SoundClip, Voice>, double> Voices => new()
    {
        { "once", clip => Audio.Play(clip), 0.5 },
        { "from the middle", clip => Audio.Play(clip, from: 0.3f), 0.2 },
        { "twice as fast", clip => Change(Audio.Play(clip), voice => voice.Pitch = 2), 0.25 },
        { "stopped", clip => Change(Audio.Play(clip, loops: true), voice => voice.Stop()), 0.01 },
        { "no clip", _ => Audio.Play(null), 0.01 },
    };

    [Theory]
    [MemberData(nameof(Voices), DisableDiscoveryEnumeration = true)]
    public void Voices_end_once_and_on_time(string kind, Func<SoundClip, Voice> play, double seconds)
    {
        var voice = play(Assets.Now<SoundClip>("tone")!);
        var ends = new List<double>();
        // Even a voice that is already stopped raises its end in a later frame, so subscribing
        // here is early enough.
        voice.Ended += () => ends.Add(Clock.RealNow);
        // Stops the game's time; the voices must end by real time all the same.
        Clock.Scale = 0;

        App.Advance(2, 0.01);

        Assert.Equal(seconds, Assert.Single(ends), 0.001);
        Assert.False(voice.IsAlive, kind);
    }

    [Fact]
    public void A_sound_is_heard_even_if_unused_files_are_released_at_its_start()
    {
        var clip = Assets.Now<SoundClip>("tone")!;
        clip.Prepare();
        // Leaves the prepared clip unused for long, so that Trim would have reason to release it
        // if the new voice didn't hold it.
        App.Advance(100);
        var voice = Audio.Play(clip);
        Assets.Trim();
        Assert.True(Loudest(voice).Left > 0);
    }

    [Fact]
    public void Sounds_skip_nothing_in_a_long_frame()
    {
        var clip = Assets.Now<SoundClip>("long")!;
        clip.Prepare();
        var voice = Audio.Play(clip);
        // As many values as the rate are half a second in two channels. The voice must then stand
        // at 0.5, however long the frame after it is.
        Mix(new float[SoundSamples.Rate]);
        App.Step(1);
        Assert.Equal(0.5, voice.Time, 0.001);
    }

    [Fact]
    public void Loops_have_no_gap_and_the_quietest_of_many_are_left_out()
    {
        var clip = Assets.Now<SoundClip>("tone")!;
        clip.Prepare();
        // Starts 0.01 seconds before the end, and the output below covers 0.05, so the loop's seam
        // falls inside it.
        Audio.Play(clip, volume: 0.5f, loops: true, from: 0.49f);
        // These silent voices are newer than the audible one, which must keep its place among
        // them.
        for (var i = 0; i < 100; i++)
            Audio.Play(clip, volume: 0, loops: true);

        var output = new float[SoundSamples.Rate / 10];
        Session.Current.Sounds.Mix(output);

        // Level 0.5 times volume 0.5 gives 0.25 throughout; a gap at the seam would show as a
        // lower sample.
        Assert.All(output, sample => Assert.Equal(0.25f, sample, 0.001f));
    }

    [Fact]
    public void Sounds_above_the_game_play_while_it_is_suspended()
    {
        var clip = Assets.Now<SoundClip>("long")!;
        clip.Prepare();
        var waits = Audio.Play(clip, volume: 0.5f);
        Assert.Equal(0.25f, Mix(new float[64])[^1], 0.001f);

        using (App.Suspend())
        {
            App.Step();
            Assert.Equal(0, Mix(new float[64])[^1], 0.01f);
            // Remembers where the voice stopped, to compare after the suspension has lasted longer
            // than the whole clip.
            var place = waits.Time;
            Audio.Play(clip);
            App.Step();
            // The voice started during the suspension is heard at its full 0.5, and the waiting
            // one adds nothing.
            Assert.Equal(0.5f, Mix(new float[64])[^1], 0.001f);
            App.Advance(3);
            Assert.Equal((place, 0), (waits.Time, Mix(new float[64])[^1]));
        }

        App.Step();
        // The first block after the resumption is thrown away; only the end of the second is
        // compared.
        Mix(new float[64]);
        Assert.Equal(0.25f, Mix(new float[64])[^1], 0.001f);
    }

    // Music is decoded while it plays, by another decoder than short sounds.
    [Fact]
    public void Music_goes_on_from_its_end_to_its_beginning_without_a_gap()
    {
        var file = Read("music.ogg");
        var whole = SoundSamples.Decode(file);
        var clip = new SoundClip("music", () => new MemoryStream(file));
        // A whole second between one and two seconds before the end, so the test reaches the seam
        // soon.
        var start = (int)clip.Length - 1;
        Audio.Play(clip, loops: true, from: start);
        var output = new float[SoundSamples.Rate / 5];
        // Blocks are silent until the decoder has delivered. The first one with sound is the
        // beginning at start, which is why the comparison begins one block later.
        Until(() => Mix(output).Any(sample => sample != 0));

        var worst = 0f;
        // Goes on until about two seconds past the end; the remainder by whole.Length continues
        // the comparison at the beginning of the music.
        for (var place = start * SoundSamples.Rate * 2 + output.Length; place < whole.Length + 4 * SoundSamples.Rate; place += output.Length)
            worst = Math.Max(worst, Mix(output).Select((sample, i) => MathF.Abs(sample - whole[(place + i) % whole.Length] / (float)short.MaxValue)).Max());

        Assert.InRange(worst, 0, 0.001f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Music_that_has_ended_lets_go_of_its_file(bool isHeard)
    {
        var file = Read("music.ogg");
        var opened = new List<Stream>();
        var voice = Audio.Play(new SoundClip("music", () =>
        {
            opened.Add(new MemoryStream(file));
            return opened[^1];
        }));
        var output = new float[SoundSamples.Rate / 5];
        // The voice must have begun to sound, so that its stream is really in use when it is
        // stopped.
        Until(() => Mix(output).Any(sample => sample != 0));

        // An unheard voice may be left out of the mix, and must let go of its stream nonetheless.
        voice.Volume = isHeard ? 1 : 0;
        Mix(output);
        voice.Stop();
        App.Step();
        Mix(output);

        Assert.Equal(2, opened.Count);
        // CanRead turns false when a MemoryStream is closed. The second stream is the one watched,
        // and it may be closed with a delay.
        Until(() => !opened[1].CanRead);
    }

    [Fact]
    public void Damaged_music_is_named_once_and_silent()
    {
        var file = Read("music.ogg");
        // Blanks a stretch behind the first 100 bytes, so the file still begins like proper music.
        file.AsSpan(100, 3000).Clear();
        var voice = Audio.Play(new SoundClip("music", () => new MemoryStream(file)));
        var output = new float[SoundSamples.Rate / 5];

        // Ends at the first sound or once the voice has passed one second, so damaged music has to
        // move on in time although nothing is heard.
        Until(() => Mix(output).Any(sample => sample != 0) || voice.Time > 1);

        Assert.DoesNotContain(output, sample => sample != 0);
        App.Step();
        Assert.Contains("'music' is damaged", Assert.Single(_session.TakeErrors()));
    }

    [Theory]
    [InlineData(0, 0, 0, 1, 1)]
    [InlineData(0, 0, 4, 0.5, 0.5)]
    [InlineData(4, 0, 0, 0, 0.5)]
    [InlineData(-4, 0, 0, 0.5, 0)]
    [InlineData(0, 0, 1000, 0.1, 0.1)]
    public void Sounds_fade_with_distance_and_come_from_their_side(float x, float y, float z, float left, float right)
    {
        var clip = Assets.Now<SoundClip>("tone")!;
        clip.Prepare();
        Audio.Listener = new Node("ears") { Position = new Vector3(7, 8, 9), Angles = new Vector3(0, 90, 0) };
        // Played without a source, this is the measure for the other voice, so the file's own
        // level drops out of the result.
        var plain = Loudest(Audio.Play(clip));
        // The listener looks along +x, so -z is on the right.
        var voice = Audio.Play(clip);
        (voice.Near, voice.Far) = (2, 20);
        // Seen from the listener, x is to the right and z ahead. With Near 2 and Far 20 the volume
        // is 2 / distance: 0.5 at 4, and at 1000 it stays at 2 / 20 = 0.1.
        voice.Source = new Node("bell") { Position = new Vector3(7 + z, 8 + y, 9 - x) };

        var heard = Loudest(voice);

        Assert.Equal(left, heard.Left / plain.Left, 0.01f);
        Assert.Equal(right, heard.Right / plain.Right, 0.01f);
    }

    private static byte[] Read(string name) => File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sounds", name));

    // Music is decoded in the background, in real time.
    private static void Until(Func<bool> done) => Assert.True(SpinWait.SpinUntil(done, TimeSpan.FromSeconds(30)));

    /// <summary>
    /// Takes the highest sample of each channel, left at even places and right at odd ones. It then
    /// stops the voice and lets mixer and game run once more, so that nothing of it is left in the
    /// next measurement.
    /// </summary>
    private static (float Left, float Right) Loudest(Voice voice)
    {
        var output = Mix(new float[8192]);
        voice.Stop();
        Mix(new float[64]);
        App.Step();
        return (output.Where((_, i) => i % 2 == 0).Max(), output.Where((_, i) => i % 2 == 1).Max());
    }

    private static float[] Mix(float[] output)
    {
        Session.Current.Sounds.Mix(output);
        return output;
    }

    private static Voice Change(Voice voice, Action<Voice> change)
    {
        change(voice);
        return voice;
    }
}
