namespace Engine.Audio;

/// <summary>Mixes all voices and streams. Runs on the thread of the sound device.</summary>
/// <remarks>
/// The game thread only writes what should play. The lock protects this data, never the mixing. Levels change gradually
/// from one block to the next, so that a change of volume, a pause or a stop causes no click.
/// </remarks>
internal sealed class Mixer(AudioChannel master)
{
    private const int PieceLength = 256;

    private readonly Lock _lock = new();
    private readonly Order[] _orders = new Order[Voices.Cap];
    private readonly Order[] _current = new Order[Voices.Cap];
    private readonly Sounding[] _sounding = new Sounding[Voices.Cap];
    private readonly Limiter _limiter = new(0.9f);
    private readonly float[] _left = new float[PieceLength];
    private readonly float[] _right = new float[PieceLength];
    private SoundStream[] _streams = [];
    private long _now;

    /// <summary>Time since the start, in samples. All streams use it, which keeps them synchronised.</summary>
    public long Now => Volatile.Read(ref _now);

    public float DeepestCut => _limiter.DeepestCut;

    public void Follow(int source, Order order)
    {
        lock (_lock)
            _orders[source] = order;
    }

    public void Add(SoundStream stream)
    {
        lock (_lock)
        {
            stream.Beginning = _streams.Length > 0 ? _streams[0].Beginning : _now + SoundStream.Lead;
            _streams = [.. _streams, stream];
        }
    }

    public void Remove(SoundStream stream)
    {
        lock (_lock)
            _streams = [.. _streams.Where(other => other != stream)];
    }

    public void StopStreams()
    {
        foreach (SoundStream stream in _streams)
            stream.Dispose();
    }

    /// <summary>Mixes the next block.</summary>
    /// <param name="output">Interleaved: left, right, left, right ...</param>
    public void Render(Span<float> output)
    {
        while (output.Length > 0)
        {
            int length = Math.Min(PieceLength, output.Length / 2);
            RenderPiece(_left.AsSpan(0, length), _right.AsSpan(0, length));
            for (int i = 0; i < length; i++)
            {
                output[i * 2] = _left[i];
                output[(i * 2) + 1] = _right[i];
            }
            output = output[(length * 2)..];
        }
    }

    private void RenderPiece(Span<float> left, Span<float> right)
    {
        left.Clear();
        right.Clear();
        SoundStream[] streams;
        lock (_lock)
        {
            _orders.CopyTo(_current, 0);
            streams = _streams;
        }
        for (int i = 0; i < _current.Length; i++)
        {
            ref readonly Order order = ref _current[i];
            ref Sounding sounding = ref _sounding[i];
            if (order.Channel is null)
            {
                sounding.FadeOut(left, right);
                continue;
            }
            if (sounding.Turn != order.Turn)
            {
                sounding.FadeOut(left, right);          // fades out what has been replaced
                sounding = new Sounding(order);
            }
            sounding.Add(order, order.Channel.Gain * master.Gain, left, right);
        }
        foreach (SoundStream stream in streams)
            stream.Add(_now, master.Gain, left, right);
        Volatile.Write(ref _now, _now + left.Length);
        _limiter.Process(left, right);
    }
}
