using Game.Combat.Surroundings;
using Game.Devices.Tides;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>The water of the bathtub: it comes and goes, and carries everything round. A little always stays. Soap bubbles rise from it.</summary>
[Resource("Arenas/BathWater")]
sealed class BathWater : Template
{
    /// <summary>Metres at high water.</summary>
    const float Depth = 0.7f;

    /// <summary>The floor looks level, but water gathers round the drain first, and leaves it last: metres for each metre of the way.</summary>
    const float Slope = 0.005f;

    static readonly ParticleRecipe Bubbles = new()
    {
        Look = ParticleLook.Bubble, Rate = 9, Life = new(2.5f, 5), Room = new(24, 0, 16), Rise = new(0.5f, 1.1f), Colors = [Color.White, Color.Hex(0xE8D8FF)],
        Size = new(0.08f, 0.28f), Growth = new(0.6f, 1), Opacity = 0.8f, FadeIn = 0.1f, FadeOut = 0.03f,
    };

    /// <summary>From the foam around the ducks.</summary>
    static readonly ParticleRecipe GreatBubbles = Bubbles with { Rate = 0.9f, Life = new(5, 8), Room = new(11, 0, 6), Size = new(0.7f, 1.3f), Rise = new(0.35f, 0.7f), Opacity = 1 };

    /// <summary>Around what is too large to be carried away.</summary>
    static readonly ParticleRecipe Ripples = new()
    {
        Look = ParticleLook.Ring, Rate = 0.7f, Life = 3.4f, IsOnWater = true, Colors = [Color.White], Size = 12, Growth = new(0.7f, 1), Opacity = 1,
        FadeIn = 0.2f, FadeOut = 0.7f, Wear = new(0.88f, 0.97f),
    };

    protected override SceneObject Build(string name) => new(name, layer: Layer.Water, tag: "Water")
    {
        new BoxCollider { Size = new(Tub.Size.X, 2, Tub.Size.Y), Center = new(0, -1, 0), IsTrigger = true },
        new GrowingWaterSurface(),
        new Current { Size = Tub.Size },
        new("surface")
        {
            new Water { Shape = Sheet(), Shallow = Color.Hex(0x62E2EC), Deep = Color.Hex(0x1FA2E2), Clearness = 0.76f }.As(out var water),
            new Particles { Recipe = Bubbles },
            new[] { -1, 1 }.Select(static side => new SceneObject("duck", at: new(-side * Tub.Duck.X, 0.05f, -side * Tub.Duck.Y))
            {
                new Particles { Recipe = Ripples },
                new Particles { Recipe = GreatBubbles },
            }),
        },
        new Tide { Flood = Depth, Film = 0.25f, Sheet = water },
    };

    static Mesh Sheet() => Water.Sheet(Tub.Size, static place => Depth - Tub.FloorAt(place.X) - Slope * place.Length(), grain: 0.6f);
}
