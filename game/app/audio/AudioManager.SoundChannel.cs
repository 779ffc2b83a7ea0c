public sealed partial class AudioManager
{
    /// <summary>Channel whose volume is the product of independent factors.</summary>
    public sealed class SoundChannel
    {
        private const float Silence = 0.001f;

        public SoundChannel(AudioChannel group)
        {
            Group = group;
            VolumeScalers = new ExtraValuesCollection(Apply);
            Muter = new ActivationStack(isMuted => VolumeScalers[$"{group.Name}-Muter.StateChanged"] = isMuted ? 0 : 1);
            VolumeScalers[MaxVolumeId] = MaxVolume;
        }

        /// <summary>Key of <see cref="MaxVolume"/> in <see cref="VolumeScalers"/>.</summary>
        public static int MaxVolumeId { get; } = Guid.NewGuid().GetHashCode();

        public AudioChannel Group { get; }

        /// <summary>Upper limit of the volume: one of the channel's factors.</summary>
        public float MaxVolume
        {
            get;
            init
            {
                field = value;
                VolumeScalers[MaxVolumeId] = value;
            }
        } = 1;

        /// <summary>While active, the channel is silent.</summary>
        public ActivationStack Muter { get; }

        public ExtraValuesCollection VolumeScalers { get; }

        /// <summary>Uses the natural logarithm, so that low volumes become quieter than their numbers, which sounds better.</summary>
        private void Apply(ExtraValuesCollection factors) => Group.Decibels = 20 * MathF.Log(MathF.Max(factors.Multiplier, Silence));
    }
}
