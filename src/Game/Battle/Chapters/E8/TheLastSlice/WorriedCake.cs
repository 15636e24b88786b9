using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// The cake at the middle of the table. Whoever leaves the party takes a slice along: it gets smaller, and so a way opens to what is under it. The last slice is for somebody else.
/// </summary>
sealed class WorriedCake : VComponent
{
    /// <summary>How much smaller each slice makes it, as a share of the whole, and the seconds in which one is gone.</summary>
    const float Slice = 0.09f, Bite = 0.45f;

    static readonly Clip Waving = new Clip("waving") { IsEndless = true }
        .Turn(WorriedCakeModel.Flag, [(0, new(0, 0, -5)), (0.4f, new(0, 0, 7)), (0.8f, new(0, 0, -5)), (1.2f, new(0, 0, 7)), (1.6f, new(0, 0, -5)), (3, new(0, 0, -5))]);

    SceneObject look = null!;
    Obstacle? body;
    float share = 1;

    protected override void OnStart()
    {
        look = Object.Add(new SceneObject("whole") { Lively.Stand<WorriedCakeModel>(Waving) });
        Object.Add(new SceneObject("light", at: new(0, 7, -4)) { new PointLight { Color = Color.Hex(0xFFF2E8), Strength = 1.8f, Radius = 10 }, new Flickering() });
        StandInTheWay();
    }

    /// <summary>Somebody goes, and takes the next slice.</summary>
    public void Take()
    {
        share -= Slice;
        StandInTheWay();
        var bite = look.PointToWorld(WorriedCakeModel.Top);
        Template.Make("Props/FlyingCrumbs", at: Scene.Active.PointToLocal(bite));
        BattlefieldSounds.Pickup.PlayAt(bite, pitch: 0.7f);
        Run(Shrink(look.LocalScale.X, share));
    }

    /// <summary>That which nobody has taken yet, for who comes for it. Nobody bumps into it any more.</summary>
    public SceneObject GiveLast()
    {
        body?.Vanish();
        body = null;
        return look;
    }

    void StandInTheWay()
    {
        body?.Vanish();
        var size = WorriedCakeModel.Size * share;
        body = new() { Size = size };
        Object.Add(new SceneObject("body", at: new(0, 0, -size.Z / 2)) { body });
    }

    IEnumerator<Wait> Shrink(float from, float to)
    {
        for (var time = 0f; time < Bite; time += Time.Delta)
        {
            look.LocalScale = new(float.Lerp(from, to, Ease.Smooth(time / Bite)));
            yield return Wait.Frame;
        }
        look.LocalScale = new(to);
    }
}
