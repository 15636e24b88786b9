using Game.Workshop.Blocks;
using Game.Workshop.Bridge;

namespace Game.Workshop;

// How a map comes to the bridge, and leaves. It stands in its place from the beginning: only what is seen of it rolls.
public sealed partial class CMapRoot
{
    /// <summary>Metres that it rolls, and seconds.</summary>
    const float ANI_OFFSET = 40, AniTime = 2;

    Routine? sliding;

    /// <summary>A map has come to its place (true), or has gone.</summary>
    [field: ThreadStatic] public static event Action<bool>? onRootAnimateFinished;

    /// <summary>By which one comes here. Null where nobody comes from elsewhere.</summary>
    public Construct_Bridge? Brige => field.Alive() ?? (field = Scene.Find<Construct_Bridge>());

    /// <summary>Puts the map where its way in lies at the end of the bridge. All maps hang at the same height.</summary>
    public void Dock(Construct_Bridge bridge, XYZPos entrance)
    {
        Object.Rotation = bridge.Object.Rotation;
        Object.Position = bridge.Object.PointToWorld(-MapBlocks.PlaceOf(entrance)) with { Y = 0 };
    }

    /// <summary>Lets it roll to the bridge.</summary>
    /// <param name="isThere">Whether it stands there already: who tries out what he builds has seen it a moment ago.</param>
    public void AnimateIn(Action? callback = null, bool isThere = false) => Slide(RollIn(callback, isThere ? AniTime : 0));

    /// <summary>Folds all things flat, and lets the rest roll away. Another map can come at once.</summary>
    public void AnimateOut(Action? callback = null) => Slide(RollOut(callback));

    /// <summary>Another map may take the place of one that is still on its way.</summary>
    void Slide(IEnumerator<Wait> way)
    {
        sliding?.Stop();
        sliding = Run(way);
    }

    IEnumerator<Wait> RollIn(Action? callback, float time)
    {
        if (time < AniTime)
            BridgeSounds.Rolling.PlayAt(Object.Position);
        var looks = Views.Object;
        for (; time < AniTime; time += Time.Delta)
        {
            looks.LocalPosition = new(ANI_OFFSET * (1 - Ease.Smooth(Ease.Out(time / AniTime))), 0, 0);
            yield return Wait.Frame;
        }
        looks.LocalPosition = default;
        BridgeSounds.Hooks.PlayAt(Brige?.Object.Position ?? Object.Position);
        callback?.Invoke();
        onRootAnimateFinished.Tell(true);
    }

    IEnumerator<Wait> RollOut(Action? callback)
    {
        foreach (var thing in Things)
            PopUp.Fold(thing);
        BridgeSounds.Shut.PlayAt(Brige?.Object.Position ?? Object.Position);
        yield return Wait.Seconds(PopUp.Duration);
        var old = Scene.Active.Add(new SceneObject("old map") { new RollsAway { Way = Object.DirectionToWorld(new(-ANI_OFFSET, 0, 0)), Duration = AniTime } });
        foreach (var square in Views.Object.Children.ToArray())
            square.SetParent(old);
        Views.Show(null);
        Decal.ClearStains();
        yield return Wait.Frame; // all at once would be noticed
        Solid?.Stand(null);
        yield return Wait.Frame;
        callback?.Invoke();
        onRootAnimateFinished.Tell(false);
    }
}
