using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>What a pig has coughed up lies before it in a heap.</summary>
sealed class SpiltCoinsModel : Model
{
    const float Radius = 0.95f, Thickness = 0.16f;

    static readonly Paint Gold = new(0xFFC12E, 0.6f), Face = new(0xFFDC6A, 0.5f);

    /// <summary>To the right and ahead, and how many lie below: none of them is alone.</summary>
    static readonly (float X, float Z, int Below)[] Places =
        [(-2.4f, 0.5f, 0), (-1, -0.3f, 0), (0.6f, -0.7f, 0), (2.1f, -0.1f, 0), (3.4f, 0.9f, 0), (-0.3f, 0.9f, 1), (1.2f, 0.5f, 1), (0.4f, 0.2f, 2), (-2.9f, 2, 0)];

    protected override Baking Baking => Baking.Toy with { Zenith = 0 };

    /// <summary>They lie so flat that their shadows would be lost work.</summary>
    public override SceneObject Stand(Color? team = null)
    {
        var coins = base.Stand(team);
        coins.Get<ModelView>().CastsShadow = false;
        return coins;
    }

    protected override void Draw(Pen pen)
    {
        foreach (var (i, (x, z, below)) in Places.Index())
        {
            var coin = pen.At(new(x, below * Thickness, z), turn: new(5 * Noise.Pick(i, 8), 360 * Noise.Pick(i, 7), 5 * Noise.Pick(i, 9)));
            coin.In(Gold).Lathe(30, (Radius, 0), (Radius, Thickness), (Radius * 0.78f, Thickness));
            coin.In(Face).Lathe(30, (Radius * 0.78f, Thickness), (0, Thickness - 0.03f));
            coin.In(Gold).At(0, Thickness, 0).Star(Radius * 0.5f, square: 2);
        }
    }
}
