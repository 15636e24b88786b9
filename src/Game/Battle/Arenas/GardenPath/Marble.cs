using Game.Battlefield.Props;
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Rolls far, and a blast throws it farther than anything else.</summary>
[Resource("Arenas/Marble")]
sealed class Marble : TemplateTable<Color>
{
    protected override IReadOnlyDictionary<string, Color> Rows => new Dictionary<string, Color>
    {
        ["Red"] = Color.Hex(0xD8443A), ["Yellow"] = Color.Hex(0xEFB63C), ["Green"] = Color.Hex(0x3F9C66), ["Blue"] = Color.Hex(0x3E86C8),
    };

    protected override SceneObject Build(string name, Color glass)
    {
        var model = Model.Of<MarbleModel>().Stand();
        foreach (var view in model.FindAllBelow<ModelView>())
            view.TeamColor = glass;
        return new(name, at: new(Chance.Between(-1f, 1), 0, Chance.Between(-1f, 1)))
        {
            new NetObject(),
            new Body { Mass = 0.5f, Drag = 0.4f, AngularDrag = 0.6f },
            new SphereCollider { Radius = MarbleModel.Radius, Center = new(0, MarbleModel.Radius, 0), Bounciness = 0.7f },
            new NetSyncRigidBody { syncFrameInterval = 10 }, // there are many of them, and they roll straight on
            new SceneRigidObject { overrideRadius = 9, overrideForce = 17, overrideUpwardsModifier = 1 },
            new Knocks { Sound = BattlefieldSounds.Knock },
            new("look") { new SmoothMotion(), new("glass", at: new(0, MarbleModel.Radius, 0)) { model, Shade() } },
        };
    }

    /// <summary>In plain pictures it is all that keeps a marble on the ground.</summary>
    static SceneObject Shade() => new("shade")
    {
        new Decal { Color = Color.Hex(0x1E1814, 0.6f), Size = new(MarbleModel.Radius * 3), Softness = 0.7f, Reach = 6 },
        new RollingShade(),
    };
}
