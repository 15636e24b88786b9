namespace Game.Combat.Marks;

/// <summary>Has the strips for all tracks of a scene, and uses them again.</summary>
public sealed class SkidMarkPool : VComponent
{
    readonly List<SkidMarkSingle> pool = [];

    [field: ThreadStatic] public static SkidMarkPool? instance { get; private set; }

    /// <summary>A strip without any print.</summary>
    /// <param name="setWidth">Metres.</param>
    public SkidMarkSingle GetAEmptySkidMarkNew(float setWidth)
    {
        var mark = FindIdle() ?? Make();
        mark.Object.SetActive(true);
        mark.Init(setWidth);
        return mark;
    }

    protected override void OnCreate() => instance = this;

    SkidMarkSingle? FindIdle()
    {
        foreach (var mark in pool)
            if (!mark.Object.IsSwitchedOn)
                return mark;
        return null;
    }

    SkidMarkSingle Make()
    {
        Object.Add(new SceneObject("skid mark") { new GroundBand().As(out var band), new SkidMarkSingle { band = band }.As(out var mark) });
        pool.Add(mark);
        return mark;
    }
}
