namespace Game.Combat.Projectiles.Shells;

/// <summary>A shell as it flies, and as it stands in the garage: its nose points forward, and its middle is the origin.</summary>
sealed class ShellModel(Action<Pen> draw) : Model
{
    /// <summary>Metres from the tail to the nose of a usual one.</summary>
    public const float Length = 0.5f;

    protected override Baking Baking { get; } = Baking.Toy with { IsOnGround = false, Zenith = 0.1f, Reach = 0.15f };

    protected override void Draw(Pen pen) => draw(pen.Along(new(0, 0, -Length / 2), Vector3.UnitZ));
}
