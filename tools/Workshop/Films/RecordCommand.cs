/*
 * Records a seeded, windowless game as a 16-bit stereo WAV, and lists the time and name of the
 * sounds that start in a text file beside it. Run opens both files and the session, goes to the
 * level and lets a Newcomer play. After each frame the Newcomer calls Record, which appends the
 * samples that have become due. Their total size is known only at the end, so WriteHead then fills
 * the space kept at the front.
 */
using System.CommandLine;
using System.Globalization;
using System.Runtime.InteropServices;
using Brevonet;
using Diorama;
using Diorama.Sounds;
using Workshop.Play;

namespace Workshop.Films;

internal static class RecordCommand
{
    private const double Frame = 1 / 60.0;
    private const int HeadSize = 44, BytesPerSample = 2, Channels = 2;

    public static Command Create()
    {
        var file = new Argument<string>("file") { Description = "A WAV file. The list of sounds is written beside it." };
        var seconds = new Option<double>("--seconds") { DefaultValueFactory = _ => 60, Description = "Length in game time, from the start of the level." };
        var level = new Option<int>("--level") { DefaultValueFactory = _ => 1, Description = "The first level." };
        var command = new Command("record", "Records the sound of a new player's first levels, with a list of the sounds and their times.") { file, seconds, level };
        command.SetAction(wish => Run(wish.GetRequiredValue(file), wish.GetValue(seconds), wish.GetValue(level)));
        return command;
    }

    private static void Run(string path, double seconds, int level)
    {
        // These are disposed in reverse order, so the session ends while both files are still
        // open.
        using var file = new BinaryWriter(File.Create(path));
        using var notes = new StreamWriter(Path.ChangeExtension(path, ".txt"));
        using var session = App.Start(new AppOptions { Name = "Ternalis", Host = HostKind.Headless, Seed = 1 }, DesktopStart.Run);
        Log.ShowInfo = false;
        LevelGame.GoTo(level);
        var start = Clock.AlwaysNow;
        long written = 0;
        MsgDispatcher.AddEventListener(GlobalEventType.AudioPlayStart, args =>
            notes.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Clock.AlwaysNow - start:0.000} {NameOf((int)args[1])}")));
        file.Write(new byte[HeadSize]);
        // The end is checked only between moves, so the recording can be somewhat longer than
        // requested.
        new Newcomer(Frame, Record).Play(Clock.Now + seconds);
        WriteHead(file, (int)written * Channels * BytesPerSample);

        void Record()
        {
            // Counts from the start and subtracts what is written, so rounding errors don't add
            // up. At a rate of 22050, a frame lasts 367.5 samples, and the calls fetch about 367
            // and 368 by turns.
            var samples = new float[((long)((Clock.AlwaysNow - start) * Audio.Rate) - written) * Channels];
            Audio.Record(samples);
            // Samples beyond 1 would not fit into 16 bits, so 1.5 is written as 32767.
            file.Write(MemoryMarshal.AsBytes<short>(Array.ConvertAll(samples, static sample => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue))));
            written += samples.Length / Channels;
        }
    }

    /// <summary>
    /// A sound without data or path is listed by its number.
    /// </summary>
    private static string NameOf(int sound) => Path.GetFileNameWithoutExtension(AudioManager.Instance.GetAudioData(sound)?.ResPath ?? $"{sound}");

    private static void WriteHead(BinaryWriter file, int size)
    {
        file.Seek(0, SeekOrigin.Begin);
        // The u8 literals are written as bare bytes; BinaryWriter would put a length before a
        // string.
        file.Write("RIFF"u8);
        // This size leaves out the first 8 bytes of the file, so it is 36 plus the size of the
        // samples.
        file.Write(HeadSize - 8 + size);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)Channels);
        file.Write(Audio.Rate);
        file.Write(Audio.Rate * Channels * BytesPerSample);
        file.Write((short)(Channels * BytesPerSample));
        file.Write((short)(8 * BytesPerSample));
        file.Write("data"u8);
        file.Write(size);
    }
}
