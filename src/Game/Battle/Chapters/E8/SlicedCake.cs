using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8;

/// <summary>The cake in the middle of the table. Whoever leaves the party takes a slice along, and so a way opens to what is in it. The last slice is for somebody else.</summary>
sealed class SlicedCake : VComponent
{
    /// <summary>Seconds in which a slice is gone.</summary>
    const float Bite = 0.45f;

    /// <summary>Beside the one of the other parties: the kings are what one looks at.</summary>
    const float Scale = 0.84f;

    readonly List<(SceneObject Look, Obstacle Body)> slices = [];

    public static SceneObject Build(Vector3 at)
    {
        var (look, cake) = (Model.Of<SlicedCakeModel>().Stand(), new SlicedCake());
        var thing = new SceneObject("cake", at: at, scale: new(Scale))
        {
            look,
            cake,
            new SceneObject("light", at: new(0, SlicedCakeModel.Height + 2, 0)) { new PointLight { Color = TableCandle.Light, Strength = 2.4f, Radius = 13 }, new Flickering() },
        };
        const float Middle = (SlicedCakeModel.Heart + SlicedCakeModel.Radius) / 2;
        for (var i = 0; i < SlicedCakeModel.Slices; i++)
        {
            var yaw = SlicedCakeModel.YawOf(i);
            var body = new Obstacle { Size = new(2.6f, SlicedCakeModel.Height, SlicedCakeModel.Radius - SlicedCakeModel.Heart) };
            thing.Add(new SceneObject("slice", at: Vector3.Transform(new(0, 0, Middle), Space.Turn(0, yaw)), turn: new(0, yaw, 0)) { body });
            cake.slices.Add((look.Part($"slice {i}"), body));
        }
        return thing;
    }

    /// <summary>Somebody goes, and takes the next slice.</summary>
    public void Take()
    {
        if (slices.Count < 2)
            return;
        var (look, body) = slices[0];
        slices.RemoveAt(0);
        body.Vanish();
        var way = look.Forward * SlicedCakeModel.Radius;
        Template.Make("Props/FlyingCrumbs", at: Scene.Active.PointToLocal(look.Position + way * 0.6f + new Vector3(0, 1, 0)));
        BattlefieldSounds.Pickup.PlayAt(look.Position, pitch: 0.7f);
        Run(Vanish(look, way));
    }

    /// <summary>That which nobody has taken yet, for who comes for it. Nobody bumps into it any more.</summary>
    public SceneObject GiveLast()
    {
        slices[^1].Body.Vanish();
        return slices[^1].Look;
    }

    static IEnumerator<Wait> Vanish(SceneObject slice, Vector3 way)
    {
        var start = slice.LocalPosition;
        for (var time = 0f; time < Bite; time += Time.Delta)
        {
            var share = Ease.In(time / Bite);
            (slice.LocalPosition, slice.LocalScale) = (start + way * (0.5f * share) + new Vector3(0, 3 * share, 0), new(1 - 0.95f * share));
            yield return Wait.Frame;
        }
        slice.SetActive(false);
    }
}
