namespace Game.Presentation.Cameras;

/// <summary>Lets a camera rig follow something softly. The rig turns by other hands.</summary>
public sealed class SmoothFollow : VComponent
{
    SceneObject? target;
    bool inited;

    /// <summary>How eagerly it follows, for each second: over the ground, and up and down.</summary>
    public float dampH { get; set; } = 8;

    /// <inheritdoc cref="dampH"/>
    public float dampV { get; set; } = 3;

    /// <summary>Whether it follows softly, or is always where its target is.</summary>
    public bool UseDamp { get; set; } = true;

    /// <summary>What it follows. It jumps to the first one.</summary>
    public SceneObject? Target
    {
        get => target;
        set
        {
            target = value;
            if (inited || value == null)
                return;
            inited = true;
            Object.Position = value.Position;
        }
    }

    /// <summary>Jumps to its target; without one, to the tank that the scene has for the player.</summary>
    public void Reset()
    {
        if (target.Alive() is { } followed)
            Object.Position = followed.Position;
        else if (Scene.FindNamed("PlayerTankSetter") is { Children: [var tank, ..] })
            Object.Position = tank.Position;
    }

    protected override void OnLateUpdate()
    {
        if (target.Alive() is not { } followed)
            return;
        var (from, to) = (Object.Position, followed.Position);
        var next = Space.Lerp(from, to, dampH * Time.Delta) with { Y = Space.Lerp(from, to, dampV * Time.Delta).Y };
        Object.Position = UseDamp ? next : to;
    }
}
