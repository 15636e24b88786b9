/*
 * Assembles the four kinds of spring from one table: a row says whether the lid shows arrows and
 * which box does the throwing. Build stands the model, then joins trigger, clip player, Peeking,
 * box and ThrowSight in one object. When something is thrown, the box plays the Bang clip through
 * the player it was given; while that runs, Peeking leaves the parts alone, since both move the
 * same ones.
 */
using Game.Presentation.Audio;

namespace Game.Devices.Springs;

/// <summary>Jacks-in-the-box that throw tanks over walls.</summary>
[Resource("Devices/Spring")]
sealed class SpringTemplates : TemplateTable<(bool HasWay, Func<ClipPlayer, NetSpringBox> Make)>
{
    /// <summary>How high Jack is, in metres: he shoots up, trembles, looks after whom he has thrown, ducks, and is gone.</summary>
    static readonly (float Time, float High)[] Leap =
        [(0, 0.1f), (0.07f, 2.7f), (0.17f, 1.5f), (0.28f, 2.35f), (0.4f, 1.75f), (0.55f, 2.1f), (0.75f, 1.95f), (1.5f, 1.95f), (1.68f, 2.15f), (1.95f, 0.1f)];

    /// <summary>The lid bangs open, and falls shut behind him.</summary>
    static readonly Clip Bang = new Clip("bang")
        .Turn("lid", [(0, default), (0.06f, new(0, 0, -122)), (0.15f, new(0, 0, -96)), (0.26f, new(0, 0, -110)), (0.5f, new(0, 0, -104)),
            (1.7f, new(0, 0, -104)), (1.98f, default), (2.06f, new(0, 0, -11)), (2.15f, default)])
        .Scale("coil", [.. from key in Leap select (key.Time, new Vector3(1, key.High, 1))])
        .Move("jack", [.. from key in Leap select (key.Time, new Vector3(0, key.High, 0))])
        .Turn("jack", [(0, default), (0.5f, default), (0.7f, new(0, 0, 13)), (0.95f, new(0, 0, -13)), (1.2f, new(0, 0, 10)), (1.45f, default)])
        .Turn("neck", [(0, default), (0.12f, default), (0.32f, new(9, 0, -13)), (0.55f, new(-8, 0, 10)), (0.8f, new(6, 0, -7)), (1.1f, new(-4, 0, 4)), (1.5f, default)])
        .Show("neck", (0, true), (1.98f, false));

    /// <summary>
    /// Rows hold factories rather than boxes, because each built object needs its own box tied to
    /// its own clip player.
    /// </summary>
    protected override IReadOnlyDictionary<string, (bool, Func<ClipPlayer, NetSpringBox>)> Rows => new Dictionary<string, (bool, Func<ClipPlayer, NetSpringBox>)>
    {
        ["On"] = (false, static clips => new NetSpringBox { disableAfterEnter = false, springAni = clips, enterSound = HouseSounds.Boing }),
        ["Way"] = (true, static clips => new NetDirectSpringBox { disableAfterEnter = false, springAni = clips, enterSound = HouseSounds.Boing }),
        ["Ahead"] = (false, static clips => new NetObjDirSpringBox { disableAfterEnter = false, springAni = clips, enterSound = HouseSounds.Boing }),
        ["Up"] = (false, static clips => new NetStraightSpringBox { disableAfterEnter = false, springAni = clips, enterSound = HouseSounds.Boing }),
    };

    /// <summary>It looks to where it throws, which is its right.</summary>
    protected override SceneObject Build(string name, (bool HasWay, Func<ClipPlayer, NetSpringBox> Make) row)
    {
        // Either model must offer the parts neck, lid, coil and jack, which are looked up by name
        // here and in Bang.
        var model = (row.HasWay ? Model.Of<WaySpringModel>() : Model.Of<SpringModel>()).Stand();
        var neck = model.Part("neck");
        // Jack starts out of sight. Peeking shows the neck when a tank comes near, and Bang shows
        // it from 0 to 1.98 seconds.
        neck.SetActive(false);
        // The turn applies to the whole object, so the arrows and the Object.Right that
        // NetDirectSpringBox reads stay in line. Entries are evaluated from top to bottom: clips
        // must be captured before Peeking and the box use it, and spring before ThrowSight does.
        return new(name, turn: new(0, -90, 0))
        {
            new NetObject(),
            new BoxCollider { Size = new(SpringModel.Size * 0.7f, 0.8f, SpringModel.Size * 0.7f), Center = new(0, 0.4f, 0), IsTrigger = true },
            new("box") { model, new ClipPlayer { Clips = [Bang] }.As(out var clips) },
            new Peeking { Clips = clips, Lid = model.Part("lid"), Neck = neck, Coil = model.Part("coil"), Jack = model.Part("jack") },
            row.Make(clips).As(out var spring),
            new ThrowSight { Spring = spring },
        };
    }
}
