using Game.Combat.Sounds;

namespace Game.Battlefield.Props;

/// <summary>Closes a way, until it sinks into the ground: when it has been hit often enough, or when somebody opens it.</summary>
public sealed class Gate : Component
{
    /// <summary>Seconds.</summary>
    const float Duration = 1.6f;

    float sunk;

    public required Obstacle Board { get; init; }

    /// <summary>What is seen of it.</summary>
    public required SceneObject Look { get; init; }

    public bool IsOpen { get; private set; }

    /// <summary>Lets everybody through from now on.</summary>
    public void Open()
    {
        if (IsOpen)
            return;
        IsOpen = true;
        Board.Vanish();
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.6f);
    }

    protected override void OnEnable() => Object.Find<Fragile>()?.Broken += Burst;
    protected override void OnDisable() => Object.Find<Fragile>()?.Broken -= Burst;

    protected override void OnUpdate()
    {
        if (!IsOpen || sunk >= 1)
            return;
        sunk = Math.Min(1, sunk + Time.Delta / Duration);
        var shake = 0.03f * MathF.Sin(sunk * 90) * (1 - sunk);
        Look.LocalPosition = new(shake, -GateModel.Height * 1.2f * sunk * sunk, 0);
        if (sunk >= 1)
            Look.SetActive(false);
    }

    void Burst()
    {
        Template.Make("Props/Splinters", at: Object.Position);
        Open();
    }
}
