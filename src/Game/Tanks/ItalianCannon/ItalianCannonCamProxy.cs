using Game.Combat;
using Game.Presentation.Cameras;
using Game.Tanks.Kit;

namespace Game.Tanks.ItalianCannon;

/// <summary>
/// From here the driver of the folded Bombard sees: from behind the great gun or, while they fire, over the small ones. Nobody else's camera moves.
/// </summary>
public sealed class ItalianCannonCamProxy : VComponent
{
    /// <summary>Seconds of each way.</summary>
    const float duration = 1.2f;

    /// <summary>Metres from the camera: the small guns are so near.</summary>
    const float Near = 0.1f;

    /// <summary>Metres by which the strip is lower then: it hangs over the tail, and not before the barrel.</summary>
    const float StripSink = 1.5f;

    VTransform? way;

    public required SceneObject cannonPos { get; init; }
    public required SceneObject hePos { get; init; }

    /// <summary>The tank's own.</summary>
    public required StripPlace strip { get; init; }

    bool IsHis => BaseCampObject.localCampObject is { } own && Object.IsIn(own.Object);

    public void Show(bool isFolded)
    {
        if (!IsHis || CameraController.instance.Alive() is not { } camera)
            return;
        strip.Sink = StripSink;
        if (isFolded)
            camera.SetIsolateState(Object, duration);
        else
            camera.CancelIsolateState();
    }

    /// <summary>Looks over the small guns until the answer is disposed of.</summary>
    public IDisposable? LookClose()
    {
        if (!IsHis || Camera.Main is not { } camera)
            return null;
        var before = camera.Near;
        camera.Near = Near;
        GoTo(forward: true);
        return new Hold(() =>
        {
            camera.Near = before;
            GoTo(forward: false);
        });
    }

    void GoTo(bool forward)
    {
        way ??= Object.Add(new VTransform { from = cannonPos, to = hePos, duration = duration, UseNormalScaleTime = true });
        way.Play(forward);
    }
}
