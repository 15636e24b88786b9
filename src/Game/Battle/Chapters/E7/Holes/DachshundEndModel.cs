using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>What is still above the hole into which a <see cref="DachshundModel"/> has dived: it kicks its hind legs, and wags its tail.</summary>
sealed class DachshundEndModel : Model
{
    public const string Tail = "tail", LeftLeg = "left leg", RightLeg = "right leg";

    /// <summary>How far it leans back, in degrees: one looks down on it.</summary>
    const float Lean = 40;

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var dog = pen.At(default, turn: new(0, 180, 0));
        DachshundModel.DrawJumper(dog, default, new(0, 1.1f, -0.5f), new(0, 2, -1.1f));
        var seat = dog.At(new(0, 2.6f, -1.5f), turn: new(-Lean, 0, 0));
        seat.In(DachshundModel.Fur).Egg(new(0, 0.5f, 0), new(1.85f, 1.6f, 1.6f), segments: 36);
        seat.OnBothSides(static side => side.In(DachshundModel.Fur).Egg(new(0.98f, 0.95f, 0.5f), new(1.3f, 1.3f, 1.3f), segments: 36));
        DrawLeg(seat.Piece(LeftLeg, at: new(1.2f, 1.3f, 0.4f)));
        DrawLeg(seat.Piece(RightLeg, at: new(-1.2f, 1.3f, 0.4f)).Mirrored());
        seat.Piece(Tail, at: new(0, 1.8f, 0.2f)).In(DachshundModel.Fur).Bolster(16, (default, 0.5f), (new(0, 1.3f, 0.3f), 0.46f), (new(0.25f, 2.4f, 0.3f), 0.38f), (new(0.9f, 3.2f, 0.2f), 0.26f));
    }

    /// <summary>Upwards, and towards x.</summary>
    static void DrawLeg(Pen pen)
    {
        pen.In(DachshundModel.Fur).Bolster(18, (default, 0.85f), (new(0.9f, 1.1f, 0.3f), 0.62f));
        pen.Along(new(1.2f, 1.6f, 0.6f), new(0.15f, 0.2f, 1)).At(default, turn: new(0, 180, 0)).Paw(1, DachshundModel.Tan, DachshundModel.Pads);
    }
}
