using Game.Battlefield.Belongings;
using Game.Battlefield.Props;
using Game.Combat.Driving;

namespace Game.Workshop.Online.Landmarks;

/// <summary>The largest wrecking ball of all has come down beside a team, and made a hole in the floor: it looks up from there, and is glad.</summary>
[Resource("Arenas/GreatBall")]
sealed class GreatBall : Template
{
    /// <summary>Metres: how large it is, and how high its middle is above the floor.</summary>
    public const float Radius = 3.4f, Middle = 1.2f;

    /// <summary>Metres.</summary>
    const float Solid = 4, Breadth = 6, FlashRadius = 7.4f;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<WreckingBallModel>().Stand();
        (look.LocalScale, look.LocalPosition, look.LocalRotation) = (new(Radius / WreckingBallModel.Radius), new(0, Middle, 0), Space.Turn(-12, 0));
        return new(name)
        {
            new Obstacle { Size = new(Breadth, Solid, Breadth) }.As(out var body),
            new Fragile { Hits = GreatBallPlace.Shells, HeedsPlayersOnly = true }.As(out var skin),
            new Forgetful { Skin = skin },
            new Bullseye { Height = 1, Beside = 1.15f * Radius, IsSpent = () => !body.IsThere || skin.IsBroken },
            look,
            new ImpactModel(FlashRadius, new(0xFFD034, 0), new(0xFFF6DC, 0)).Stand(),
            Model.Of<RubbleModel>().Stand(),
            new("hole", at: new(0, 0.05f, 0)) { new Decal { Color = Color.Clear, Size = new(Breadth), Softness = 0.25f, Roughness = 0.5f }.As(out var hole) },
            new("wish") { new Decal { Color = Color.Clear, Softness = 0.3f }.As(out var wish) },
            new GreatBallPlace { Ball = look, Torn = look.Part(WreckingBallModel.Chain), Body = body, Hole = hole, Wish = wish, Skin = skin },
        };
    }
}
