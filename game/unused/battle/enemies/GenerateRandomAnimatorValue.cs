/// <summary>Sets an animator parameter to a random value each time the state is entered.</summary>
public sealed class GenerateRandomAnimatorValue : StateBehaviour
{
    private const string Parameter = "RandomValue";

    public float Min { get; init; } = 1;
    public float Max { get; init; } = 12;
    public float FirstValue { get; init; } = -1;

    /// <summary>Uses <see cref="FirstValue"/> instead of a random value the first time.</summary>
    public bool UseFirstValue { get; set; }

    public override void OnEntered(Animator animator)
    {
        animator.SetFloat(Parameter, UseFirstValue ? FirstValue : Game.Current.Random.Range(Min, Max + 1));
        UseFirstValue = false;
    }
}
