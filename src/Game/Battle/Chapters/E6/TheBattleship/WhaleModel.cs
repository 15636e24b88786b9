using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A chubby whale laughs in the bath. It looks a little to the left, where it has pulled a plug, and leans back, for one looks down on it.</summary>
sealed class WhaleModel : Model
{
    /// <summary>Without its fins, in metres.</summary>
    public static readonly Vector3 Size = new(6.8f, 4.7f, 5.7f);

    /// <summary>Where it spouts.</summary>
    public static readonly Vector3 Blowhole = new(0, 3.7f, 2.1f);

    const float Lean = 57, Aside = 32, Scale = 1.06f;

    /// <summary>From the middle of its head to its skin, in metres; and the same of its pale jaw, and where that is. It swims along z.</summary>
    static readonly Vector3 Skull = new(2.75f, 2.5f, 2.6f), Jaw = new(2.6f, 1.8f, 2.4f), Chin = new(0, -0.95f, 0.65f);

    static readonly Paint Skin = new(0x8866FF, 0.3f), Belly = new(0xFFF8EA, 0.12f), Pink = new(0xFF7FB0, 0.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.7f, Darkest = 0.85f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        var whale = pen.At(new(0, 2.4f, 0), turn: new(0, 180, 0), scale: Scale).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, Aside, 0));
        whale.In(Skin).Egg(default, Skull, segments: 44);
        whale.In(Skin).Bolster(26, (new(0, 0, -0.8f), 2.3f), (new(-1.3f, 0.1f, -2.7f), 1.7f), (new(-2.6f, 0.7f, -3.9f), 1.05f), (new(-3.4f, 1.8f, -4.4f), 0.6f));
        whale.At(new(-3.5f, 2.4f, -4.45f), turn: new(0, -30, 8))
            .OnBothSides(static side => side.In(Skin).At(new(0.95f, 0.35f, 0), turn: new(0, 0, 32)).Egg(default, new(1.3f, 0.75f, 0.42f), segments: 20));
        DrawFin(whale.At(new(3.2f, -0.2f, 0.4f), turn: new(0, 10, 22))); // it pulls a chain
        DrawFin(whale.Mirrored().At(new(3.1f, -0.9f, 0.3f), turn: new(0, 10, -24)));
        DrawFace(whale);
    }

    static void DrawFin(Pen pen) => pen.In(Skin).Egg(default, new(1.5f, 0.8f, 0.42f), segments: 20);

    static void DrawFace(Pen whale)
    {
        var jaw = whale.At(Chin);
        jaw.In(Belly).Egg(default, Jaw, segments: 44);
        jaw.Laugh(Jaw, half: 1.75f, height: 0.36f, deep: 1.15f);
        foreach (var side in new[] { -1, 1 })
        {
            whale.Along(new(1.15f * side, 0.8f, 1.85f), new(0.1f * side - 0.2f, 0.3f, 1)).Eye(0.78f, pupil: 52);
            whale.In(Pink).OnFront(Skull, 2.2f * side, 0).Dome(default, 0.42f, squash: 0.25f);
        }
    }
}
