using Game.Combat;
using Game.Combat.RunningGear;

namespace Game.Battle.Chapters.E3.Cats;

/// <summary>A tank that was pressed flat, and pops up again. Only what is seen of it changes.</summary>
sealed class Flattened : Component
{
    /// <summary>Seconds below the paw; and how flat one is there.</summary>
    const float Pressed = 0.45f, Flat = 0.3f, End = 2;

    Spring height = new(190, 9);
    float age;

    public static void Press(BaseLifeObject life)
    {
        if (Screen.IsWatched && life.Object.FindBelow<DamperBody>()?.Object is { } hull && hull.Find<Flattened>() == null)
            hull.Add(new Flattened());
    }

    protected override void OnCreate() => height.Jump(Flat);

    protected override void OnUpdate()
    {
        age += Time.Delta;
        if (age > Pressed)
            height.Follow(1, Time.Delta);
        var share = Math.Max(0.2f, height.Value);
        Object.LocalScale = age < End ? new(1 / MathF.Sqrt(share), share, 1 / MathF.Sqrt(share)) : Vector3.One;
        if (age >= End)
            Object.Remove(this);
    }
}
