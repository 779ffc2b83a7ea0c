using Orvane.Core;

public sealed partial class AudioManager
{
    /// <summary>A channel whose level is the product of what many have to say about it, without knowing of each other.</summary>
    public sealed class SoundChannel
    {
        private const float Silence = 0.001f;

        private static readonly int s_maxVolumeId = Guid.NewGuid().GetHashCode();

        public SoundChannel(AudioChannel group)
        {
            Group = group;
            VolumeScalers = new ExtraValuesCollection(Apply);
            Muter = new ActivationStack(isMuted => VolumeScalers[$"{group.Name}-Muter.StateChanged"] = isMuted ? 0 : 1);
            VolumeScalers[s_maxVolumeId] = MaxVolume;
        }

        public AudioChannel Group { get; }

        /// <summary>Upper limit of the volume: one of the channel's factors.</summary>
        public float MaxVolume
        {
            get;
            init
            {
                field = value;
                VolumeScalers[s_maxVolumeId] = value;
            }
        } = 1;

        /// <summary>On: nothing is heard.</summary>
        public ActivationStack Muter { get; }

        public ExtraValuesCollection VolumeScalers { get; }

        /// <summary>The natural logarithm makes it fall more steeply than the numbers say, as ears like it.</summary>
        private void Apply(ExtraValuesCollection factors) => Group.Decibels = 20 * MathF.Log(MathF.Max(factors.Multiplier, Silence));
    }
}
