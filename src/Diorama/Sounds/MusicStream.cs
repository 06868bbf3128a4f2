using System.Numerics;
using NVorbis;

namespace Diorama.Sounds;

/// <summary>Decodes an Ogg Vorbis file while it plays, so that only a small part is in memory. Each voice has its own stream.</summary>
internal sealed class MusicStream(string name, Func<Stream> open) : IDisposable
{
    private const int Moment = 4096;

    // Frames that can be decoded quickly. Longer seeks run in the background, not on the sound device's thread.
    private const int Near = SoundSamples.Rate / 2;

    // Left and right alternating. The first frame is the last one of the previous block.
    private readonly float[] _samples = new float[(Moment + 1) * 2];

    private VorbisReader? _reader;
    private Task _moving = Task.CompletedTask;
    private bool _isDamaged;
    private int _first;
    private int _count;

    // If not, the stream seeks to the frame, and the voice is silent meanwhile.
    public bool IsNear(int frame)
    {
        if (!_moving.IsCompleted)
            return false;
        if (_isDamaged || (_reader != null && (frame < Near || (frame >= _first && frame < _first + _count + Near))))
            return true;
        _moving = Task.Run(() => MoveTo(frame));
        return false;
    }

    public void Await(int frame)
    {
        while (!IsNear(frame))
            _moving.Wait();
    }

    // Fast only for the last requested frame and later ones, and for the first one.
    public Vector2 At(int frame)
    {
        if (!_isDamaged && (frame < _first || frame >= _first + _count))
            MoveTo(frame);
        if (_isDamaged)
            return Vector2.Zero;
        var index = (frame - _first) * 2;
        return new Vector2(_samples[index], _samples[index + 1]);
    }

    public void Dispose() => _moving = _moving.ContinueWith(_ => _reader?.Dispose(), TaskScheduler.Default);

    private void MoveTo(int frame)
    {
        try
        {
            _reader ??= Open();
            if (frame < _first)
            {
                // The reader can only seek to the start reliably.
                _reader.SeekTo(0);
                (_first, _count) = (0, 0);
            }
            while (frame >= _first + _count)
                ReadOn(_reader);
        }
        catch (Exception error)
        {
            _isDamaged = true;
            Log.Error($"The sound '{name}' is damaged: {error.Message}");
        }
    }

    private VorbisReader Open()
    {
        var reader = new VorbisReader(open());
        if (reader.SampleRate != SoundSamples.Rate || reader.Channels != 2)
            throw new InvalidDataException($"Music needs two channels with {SoundSamples.Rate} samples a second.");
        return reader;
    }

    private void ReadOn(VorbisReader reader)
    {
        var kept = Math.Min(_count, 1);
        _samples.AsSpan((_count - kept) * 2, kept * 2).CopyTo(_samples);
        var fresh = reader.ReadSamples(_samples.AsSpan(kept * 2, Moment * 2)) / 2;
        if (fresh == 0)
        {
            // The file is shorter than its header says. The rest is silence.
            _samples.AsSpan(kept * 2).Clear();
            fresh = Moment;
        }
        (_first, _count) = (_first + _count - kept, kept + fresh);
    }
}
