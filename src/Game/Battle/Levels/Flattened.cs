using Game.Combat;
using Game.Combat.RunningGear;

namespace Game.Battle.Levels;

/// <summary>A tank that was pressed flat, and pops up again unless it stays so. Only what is seen of it changes.</summary>
sealed class Flattened : Component
{
    /// <summary>Seconds below what has pressed it, and until it is as it was; and how flat one is there, and how broad at most.</summary>
    const float Pressed = 0.45f, End = 2, Flat = 0.3f, Broadest = 1.7f;

    Spring height = new(190, 9);
    float age;

    /// <summary>Whether it stays as flat as a coin.</summary>
    public bool IsForGood { get; init; }

    public static void Press(BaseLifeObject life, bool isForGood = false)
    {
        if (Screen.IsWatched && life.Object.FindBelow<DamperBody>()?.Object is { } hull && hull.Find<Flattened>() == null)
            hull.Add(new Flattened { IsForGood = isForGood });
    }

    protected override void OnCreate() => height.Jump(Flat);

    protected override void OnUpdate()
    {
        age += Time.Delta;
        if (IsForGood || age > Pressed)
            height.Follow(IsForGood ? 0 : 1, Time.Delta);
        var share = Math.Max(IsForGood ? 0.12f : 0.2f, height.Value);
        var breadth = Math.Min(Broadest, 1 / MathF.Sqrt(share));
        Object.LocalScale = IsForGood || age < End ? new(breadth, share, breadth) : Vector3.One;
        if (!IsForGood && age >= End)
            Object.Remove(this);
    }
}
