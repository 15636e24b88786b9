using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Of plush, and as large as a house beside a toy. His chest is on the lawn, his tail in the air, and his paws reach out to the viewer.</summary>
sealed class PlayfulPuppyModel : Model
{
    public const string Tail = "tail";

    const float Large = 0.97f;

    static readonly Paint Fur = Puppies.Fur, Brown = Puppies.Brown;

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var puppy = pen.At(default, turn: new(0, 180, 0), scale: Large);
        puppy.In(Fur).Bolster(36, (new(0, 1.6f, 0.4f), 1.7f), (new(0.1f, 2, -0.4f), 1.7f), (new(0.2f, 2.5f, -1), 1.75f));
        puppy.In(Brown).Egg(new(-0.6f, 3.1f, -0.9f), new(1.3f, 1.4f, 1.5f));
        puppy.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(20, (new(1.5f, 2.6f, -1.5f), 0.9f), (new(2.1f, 0.8f, -1.6f), 0.8f));
            side.In(Fur).Bolster(20, (new(1.5f, 1.3f, 0.6f), 0.9f), (new(3.1f, 0.8f, 1.8f), 0.75f), (new(2.95f, 0.7f, 2.8f), 0.7f));
            side.Along(new(2.95f, 0.85f, 2.9f), new(0.1f, 0.75f, 0.6f)).Paw(0.95f, Fur, Puppies.Pads);
        });
        puppy.Piece(Tail, at: new(1.3f, 3.3f, -1.3f)).At(default, scale: Large).In(Fur).Bolster(18, (default, 0.5f), (new(1.4f, 0.2f, -0.1f), 0.52f), (new(2.5f, 0.9f, 0.2f), 0.36f));
        puppy.At(new(0, 2.3f, 1.5f), turn: new(-36, 18, 4), scale: 1.7f).PuppyHead();
    }
}
