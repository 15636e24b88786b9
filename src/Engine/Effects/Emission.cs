namespace Engine.Effects;

/// <summary>Some particles that were born one after the other while their maker moved a little way, or all at once.</summary>
/// <param name="Since">The moment at which the first one was born, in game time.</param>
/// <param name="Turn">Of the maker, as its scale.</param>
/// <param name="Ground">The height of the ground below.</param>
/// <param name="First">The number of the first one; each has its own.</param>
readonly record struct Emission(double Since, double Until, Vector3 From, Vector3 To, Quaternion Turn, float Scale, float Ground, int First, int Count)
{
    /// <param name="index">From 0 to <see cref="Count"/>.</param>
    /// <returns>The share of the time and of the way at which it was born.</returns>
    public float PartOf(int index) => (index + 0.5f) / Count;
}
