using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A great rubber duck that wears a shower cap, too. It looks along z, and leans back and to its right, for one looks down on it from there.</summary>
sealed class CappedDuckModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(4.4f, 4, 4.8f);

    const float Lean = 26, Tilt = 27;

    /// <summary>The middle of its head, and how far that reaches from there, in metres.</summary>
    static readonly Vector3 Head = new(0, 3.3f, 0.6f), Skull = new(1.5f, 1.4f, 1.35f);

    static readonly Paint Rubber = new(0xFFCC2C, 0.3f, glow: 0.12f), Wing = new(0xF7B01E, 0.3f, glow: 0.1f), Beak = new(0xFF7A2A, 0.3f, glow: 0.1f), Lip = new(0xD8561C, 0.3f),
        Blush = new(0xFF8A80, 0.1f, glow: 0.1f), Cap = new(0xA070F0, 0.25f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var duck = pen.At(new(0, 0.3f, 0), turn: new(-Lean, 0, -Tilt));
        duck.In(Rubber).Egg(new(0, 1.3f, -0.1f), new(1.95f, 1.5f, 2), segments: 30);
        duck.In(Rubber).Bolster(14, (new(0, 1.7f, -1.5f), 0.8f), (new(0, 2.6f, -2.5f), 0.3f));
        duck.In(Rubber).Egg(Head, Skull, segments: 30);
        duck.In(Lip).Bolster(12, (new(-0.98f, 3.22f, 1.55f), 0.1f), (new(-0.6f, 2.8f, 2.15f), 0.17f), (new(0, 2.66f, 2.55f), 0.2f), (new(0.6f, 2.8f, 2.15f), 0.17f), (new(0.98f, 3.22f, 1.55f), 0.1f)); // it smiles
        duck.In(Beak).Egg(new(0, 2.98f, 1.95f), new(0.72f, 0.26f, 0.72f), segments: 26);
        duck.OnBothSides(static side =>
        {
            side.At(new(1.85f, 1.55f, 0), turn: new(-15, 0, 20)).In(Wing).Egg(default, new(0.4f, 0.8f, 1.15f), segments: 18);
            var cheek = new Vector3(0.82f, -0.1f, 0.55f).Normalised();
            side.Along(Head + cheek * Skull, cheek / Skull).In(Blush).Egg(default, new(0.3f, 0.06f, 0.3f), segments: 28);
        });
        foreach (var eye in new[] { -0.62f, 0.62f })
            duck.Along(Head + new Vector3(eye, 0.4f, 0.92f), new(0.15f, 0.25f, 1)).Eye(0.52f);
        duck.Along(Head + new Vector3(0, 0.95f, -0.35f), new(0, 1, -0.45f)).At(default, scale: 0.82f).ShowerCap(Cap);
    }
}
