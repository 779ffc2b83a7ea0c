/// <summary>Tracks the fingers that touch its object, and the gestures of their combinations. The mouse counts as a finger.</summary>
/// <remarks>Tutorials replace the handlers.</remarks>
public sealed class MultitouchHandler : Component, IPointerDown, IDrag, IPointerUp, IPointerClick
{
    private readonly List<Finger> _fingers = [];
    private readonly List<FingerCombination> _fingerCombinations = [];

    public Action<MultitouchEventargs>? OnFingerAdded { get; set; }
    public Action<MultitouchEventargsRemoved>? OnFingerRemoved { get; set; }
    public Action<MultitouchEventargsRemoved>? Clicked { get; set; }

    public IReadOnlyList<Finger> Fingers => _fingers;
    public IReadOnlyList<FingerCombination> FingerCombinations => _fingerCombinations;

    public void OnPointerDown(PointerEvent pointer)
    {
        RemoveFinger(pointer);
        var finger = new Finger(pointer.Id) { Data = pointer.Position, PreviousData = pointer.Position };
        _fingers.Add(finger);
        OnFingerAdded?.Invoke(new MultitouchEventargs(this, finger));
    }

    /// <summary>Ignores fingers that were pressed elsewhere.</summary>
    public void OnDrag(PointerEvent pointer)
    {
        if (Find(pointer.Id) is not { } finger)
            return;
        finger.PreviousData = finger.Data;
        finger.Data = pointer.Position;
        for (int i = 0; i < _fingerCombinations.Count; i++)
        {
            if (_fingerCombinations[i].Contains(finger))
                _fingerCombinations[i].Changed();
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (RemoveFinger(pointer))
            OnFingerRemoved?.Invoke(new MultitouchEventargsRemoved(this, pointer));
    }

    public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke(new MultitouchEventargsRemoved(this, pointer));

    /// <summary>Returns the combination of exactly these fingers.</summary>
    public FingerCombination GetOrCreateFingerCombination(params Finger[] fingers)
    {
        if (!fingers.All(_fingers.Contains))
            throw new ArgumentException("Only fingers that are tracked here can be combined.", nameof(fingers));
        FingerCombination? combination = _fingerCombinations.Find(known => known.Fingers.Count == fingers.Length && fingers.All(known.Contains));
        if (combination is null)
            _fingerCombinations.Add(combination = new FingerCombination(fingers));
        return combination;
    }

    /// <param name="fingerIndices">Indices in <see cref="Fingers"/>.</param>
    public FingerCombination GetOrCreateFingerCombination(params int[] fingerIndices) =>
        GetOrCreateFingerCombination([.. fingerIndices.Select(index => _fingers[index])]);

    private Finger? Find(int id)
    {
        foreach (Finger finger in _fingers)
        {
            if (finger.ID == id)
                return finger;
        }
        return null;
    }

    private bool RemoveFinger(PointerEvent pointer)
    {
        if (Find(pointer.Id) is not { } finger)
            return false;
        _fingers.Remove(finger);
        foreach (FingerCombination combination in _fingerCombinations.Where(known => known.Contains(finger)).ToArray())
        {
            combination.Finished();
            _fingerCombinations.Remove(combination);
        }
        return true;
    }

    public readonly record struct MultitouchEventargs(MultitouchHandler Sender, Finger Finger);

    public readonly record struct MultitouchEventargsRemoved(MultitouchHandler Sender, PointerEvent Data);

    public readonly record struct GestureEventArgs(Gesture Gesture, FingerCombination FingerCombination);

    /// <param name="Center">Pixels.</param>
    /// <param name="Size">Average distance between the first finger and the others, in pixels.</param>
    /// <param name="Angle">Degrees.</param>
    /// <param name="CenterDelta">Change since the last event.</param>
    /// <param name="SizeDelta">Change since the last event; 1 in the first event of a combination.</param>
    /// <param name="AngleDelta">Change since the last event.</param>
    public readonly record struct Gesture(Vector2 Center, float Size, float Angle, Vector2 CenterDelta, float SizeDelta, float AngleDelta);

    public sealed class Finger(int id)
    {
        /// <summary>Id of the pointer.</summary>
        public int ID => id;

        /// <summary>Position in pixels.</summary>
        public Vector2 Data { get; internal set; }

        /// <summary>Position before the last event.</summary>
        public Vector2 PreviousData { get; internal set; }
    }

    /// <summary>Fingers whose movements form a gesture together.</summary>
    public sealed class FingerCombination(IReadOnlyList<Finger> fingers)
    {
        private bool _hasGesture;

        public event Action<GestureEventArgs>? OnChange;
        public event Action<FingerCombination>? OnFinish;

        public IReadOnlyList<Finger> Fingers => fingers;
        public Gesture Gesture { get; private set; }
        public Gesture PreviousGesture { get; private set; }

        public Vector2 Center
        {
            get
            {
                Vector2 sum = default;
                for (int i = 0; i < fingers.Count; i++)
                    sum += fingers[i].Data;
                return sum / fingers.Count;
            }
        }

        public float Size => AverageToOthers(static direction => direction.Length());

        public float Angle => AverageToOthers(static direction => MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI);

        public bool Contains(Finger finger)
        {
            for (int i = 0; i < fingers.Count; i++)
            {
                if (fingers[i] == finger)
                    return true;
            }
            return false;
        }

        /// <summary>Calculates the gesture and raises <see cref="OnChange"/>.</summary>
        public void Changed()
        {
            PreviousGesture = Gesture;
            var gesture = new Gesture(Center, Size, Angle, default, 1, 0);
            if (_hasGesture)
            {
                gesture = gesture with
                {
                    CenterDelta = gesture.Center - PreviousGesture.Center, SizeDelta = gesture.Size - PreviousGesture.Size, AngleDelta = gesture.Angle - PreviousGesture.Angle,
                };
            }
            _hasGesture = true;
            Gesture = gesture;
            OnChange?.Invoke(new GestureEventArgs(gesture, this));
        }

        public void Finished() => OnFinish?.Invoke(this);

        private float AverageToOthers(Func<Vector2, float> measure)
        {
            float sum = 0;
            for (int i = 1; i < fingers.Count; i++)
                sum += measure(fingers[i].Data - fingers[0].Data);
            return fingers.Count > 1 ? sum / (fingers.Count - 1) : 0;
        }
    }
}
