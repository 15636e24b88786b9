using Game.Presentation.Audio;

namespace Game.Devices.Springs;

/// <summary>Jacks-in-the-box that throw tanks over walls.</summary>
[Resource("Devices/Spring")]
sealed class SpringTemplates : TemplateTable<(bool HasWay, Func<ClipPlayer, NetSpringBox> Make)>
{
    /// <summary>The lid bangs open, the coil shoots up and trembles, and all sinks back.</summary>
    static readonly Clip Bang = new Clip("bang")
        .Turn("lid", [(0, default), (0.07f, new(0, 0, 118)), (0.16f, new(0, 0, 92)), (0.27f, new(0, 0, 108)), (0.7f, new(0, 0, 100)), (1.2f, default)])
        .Scale("spring", [(0, new(1, 0.08f, 1)), (0.06f, new(0.92f, 2.6f, 0.92f)), (0.15f, new(1.05f, 1.5f, 1.05f)), (0.25f, new(0.97f, 2.15f, 0.97f)),
            (0.36f, new(1.02f, 1.7f, 1.02f)), (0.7f, new(1, 1.85f, 1)), (1.15f, new(1, 0.08f, 1))])
        .Show("spring", (0, true), (1.15f, false));

    protected override IReadOnlyDictionary<string, (bool, Func<ClipPlayer, NetSpringBox>)> Rows => new Dictionary<string, (bool, Func<ClipPlayer, NetSpringBox>)>
    {
        ["On"] = (false, static clips => new NetSpringBox { disableAfterEnter = false, springAni = clips, enterSound = BattlefieldSounds.Spring }),
        ["Way"] = (true, static clips => new NetDirectSpringBox { disableAfterEnter = false, springAni = clips, enterSound = BattlefieldSounds.Spring }),
        ["Ahead"] = (false, static clips => new NetObjDirSpringBox { disableAfterEnter = false, springAni = clips, enterSound = BattlefieldSounds.Spring }),
        ["Up"] = (false, static clips => new NetStraightSpringBox { disableAfterEnter = false, springAni = clips, enterSound = BattlefieldSounds.Spring }),
    };

    /// <summary>It looks to where it throws, which is its right.</summary>
    protected override SceneObject Build(string name, (bool HasWay, Func<ClipPlayer, NetSpringBox> Make) row)
    {
        var model = (row.HasWay ? Model.Of<WaySpringModel>() : Model.Of<SpringModel>()).Stand();
        model.Part("spring").SetActive(false);
        return new(name, turn: new(0, -90, 0))
        {
            new NetObject(),
            new BoxCollider { Size = new(SpringModel.Size * 0.7f, 0.8f, SpringModel.Size * 0.7f), Center = new(0, 0.4f, 0), IsTrigger = true },
            new("box") { model, new ClipPlayer { Clips = [Bang] }.As(out var clips) },
            row.Make(clips),
        };
    }
}
