using System.Reflection;
using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>
/// The solver keeps the pairs that might touch in a table with room for 8,000, and reads all of it in each half step. A battle has some thirty: with a
/// smaller table, a step of six tanks takes a tenth less. It grows again if there are more.
/// </summary>
static class PairTable
{
    /// <summary>Twice as many as there can be pairs in it; a power of two.</summary>
    const int Places = 1024;

    public static void Shrink(DynamicTree tree)
    {
        var pairs = typeof(DynamicTree).GetField("potentialPairs", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(tree)!;
        var places = pairs.GetType().GetField("Slots")!;
        places.SetValue(pairs, Array.CreateInstance(places.FieldType.GetElementType()!, Places));
    }
}
