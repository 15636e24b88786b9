using Game.Presentation.Cameras;

namespace Game.Combat.Strips;

// Where it hangs: on the screen, as in all battles, or flat in the scene.
public partial class HealthStrip
{
    /// <summary>Pixels of a unit on the screen, in parts of those of the canvas.</summary>
    const float ScreenScale = 0.75f;

    /// <summary>Metres of a unit in the scene: from where battles are seen, that looks as large as on the screen.</summary>
    const float SceneScale = 0.0192f;

    /// <summary>While the camera flies with something, a strip gets smaller beyond so many metres. Usually the tank is as far away.</summary>
    public float scaleDis { get; init; } = 10;

    /// <summary>Metres by which a strip in the scene rises when such a camera comes near.</summary>
    const float hh = 1;

    /// <summary>How far it reaches to each side, and where it begins above the middle of its object; in its units.</summary>
    const float HalfWidth = 75, Foot = 89;

    /// <summary>The height of its bars, and of each row above them.</summary>
    const float BarHeight = 24, RowHeight = 27;

    /// <summary>How far a tank reaches from its middle, in the same units.</summary>
    const float TankReach = 50;

    /// <summary>
    /// So far within the screen the middle of its object has to be, in parts of the screen's height: who is hardly in the picture has no strip. One who was hit may
    /// be so far outside.
    /// </summary>
    const float Within = 0.03f, Outside = 0.04f;

    /// <summary>So much nearer to the edge a strip stays that is there already: it does not come and go while the camera leans.</summary>
    const float Loyalty = 0.02f;

    /// <summary>What is seen from its edge has no end otherwise.</summary>
    const float SmallestUnit = 0.1f;

    bool isInvisible, hasHead, isPlaced;

    /// <summary>Whether it lives in the scene. There it gets smaller and flatter far away; on the screen one can always read it.</summary>
    public bool is3DUI { get; init; }

    /// <summary>The way from its object to a strip in the scene, in metres: to the right, up, and away from the player.</summary>
    public Vector3 pos3dOffset { get; init; }

    /// <summary>The top of the camera's rig, which tells a strip in the scene what is away from the player.</summary>
    SceneObject? camRootTrans { get => field.Alive() ?? (field = CameraController.instance.Alive()?.RootTrans); }

    /// <summary>Where its object is on the screen, in pixels; at the end of the screen, as much further in as the strip needs.</summary>
    internal Vector2 Spot { get; private set; }

    /// <summary>Pixels of one of its units there, to the right and up.</summary>
    internal Vector2 Unit { get; private set; } = Vector2.One;

    /// <summary>How far it has moved up to be in nobody's way, in its units.</summary>
    internal float Lift { get; set; }

    /// <summary>How far it has moved to the right instead, in its units.</summary>
    internal float Aside { get; set; }

    /// <summary>The room that it takes, in its units. What has neither a name nor a rank needs less.</summary>
    internal Vector2 Size => new(HalfWidth * 2, BarHeight + RowHeight * Head + (Parts.Buffs.IsEmpty ? 0 : RowHeight));

    /// <summary>How far it reaches above the middle of its object, but for its buffs.</summary>
    float Top => Foot + BarHeight + RowHeight * Head;

    /// <summary>What it covers if its object is at this place of the screen; all in pixels.</summary>
    internal Area PlaceAt(Vector2 spot)
    {
        var (foot, size) = (spot.Y + Foot * Unit.Y, Size * Unit);
        return new(new(spot.X - size.X / 2, foot), new(spot.X + size.X / 2, foot + size.Y));
    }

    /// <summary>What its tank covers, more or less, in pixels.</summary>
    internal Area TankPlace => new(Spot - TankReach * Unit, Spot + TankReach * Unit);

    /// <summary>How high it may be, in pixels.</summary>
    internal float Highest => Screen.Size.Y - Top * Unit.Y;

    internal bool IsSeen => Parts.Group.Alpha > 0;

    /// <summary>0 while the camera is where it belongs, 1 while it flies with something.</summary>
    static float Isolation => CameraController.instance.Alive()?.IsolatePercent ?? 0;

    /// <summary>Hangs it above its object.</summary>
    public void UpdatePos()
    {
        if (Camera.Main is not { } camera || target.Alive() is not { } anchor)
            return;
        var seen = camera.ToScreen(lifeObject!.Object.Position);
        if (seen.Z <= 0)
        {
            Parts.Group.Alpha = 0;
            return;
        }
        var pixel = new Vector2(seen.X, seen.Y);
        Notice(pixel);
        Hang(camera, anchor.Position);
        var isSeen = IsInPicture(pixel) && (!isInvisible || lifeObject is { hp: <= 0 }); // a wreck hides nowhere
        Parts.Group.Alpha = Approach(isPlaced ? Parts.Group.Alpha : isSeen ? 1 : 0, isSeen);
        isPlaced = true;
    }

    /// <summary>Hides it, as for an enemy in a bush.</summary>
    public void SetInvisible(bool invisible) => isInvisible = invisible;

    bool IsInPicture(Vector2 pixel)
    {
        var edge = Screen.Size.Y * (float.Lerp(Within, -Outside, Detail) - (isPlaced ? Loyalty * Parts.Group.Alpha : 0));
        return pixel.X >= edge && pixel.Y >= edge && pixel.X <= Screen.Size.X - edge && pixel.Y <= Screen.Size.Y - edge;
    }

    void Hang(Camera camera, Vector3 place)
    {
        if (is3DUI)
            LieInScene(camera, place);
        else
            LieOnScreen(camera, place);
        Parts.Hits.At = new(-Aside, -Lift);
    }

    /// <summary>On whole pixels, or else it would tremble.</summary>
    void LieOnScreen(Camera camera, Vector3 place)
    {
        var distance = Vector3.Distance(place, camera.Object.Position);
        SetScale(ScreenScale * float.Lerp(1, scaleDis / Math.Max(scaleDis, distance), Isolation));
        Unit = new(Object.Scale.X);
        Spot = KeepOnScreen(PixelOf(camera, place));
        Object.Position = new(MathF.Round(Spot.X + Aside * Unit.X), MathF.Round(Spot.Y + Lift * Unit.Y), 0);
    }

    /// <summary>Flat above the ground, its head away from the player; upright before a camera that flies with something.</summary>
    void LieInScene(Camera camera, Vector3 anchor)
    {
        var view = CameraController.instance.Alive()?.Object ?? camera.Object;
        var north = Isolation > 0 ? view.Up : camRootTrans?.Forward ?? camera.Object.Up;
        Object.Rotation = Space.Look(Vector3.Lerp(-Vector3.UnitY, view.Forward, Isolation), north);

        var place = anchor + (camRootTrans ?? camera.Object).DirectionToWorld(pos3dOffset);
        var share = Math.Min(1, Vector3.Distance(anchor, camera.Object.Position) / scaleDis);
        SetScale(SceneScale * float.Lerp(1, share, Isolation));
        place = Vector3.Lerp(place, anchor + view.Up * ((1 - share) * hh), Isolation);

        var (right, up, pixel) = (Object.Right * Object.LocalScale.X, Object.Up * Object.LocalScale.X, PixelOf(camera, place));
        Unit = Vector2.Max(new(SmallestUnit), new(PixelOf(camera, place + right).X - pixel.X, PixelOf(camera, place + up).Y - pixel.Y));
        Spot = KeepOnScreen(pixel);
        var shift = (Spot - pixel) / Unit;
        Object.Position = place + right * (shift.X + Aside) + up * (shift.Y + Lift);
    }

    void SetScale(float scale)
    {
        scale *= float.Lerp(Small, 1, Detail);
        if (Object.LocalScale.X != scale)
            Object.LocalScale = new(scale);
    }

    /// <summary>Whole, as long as its object is in the picture; and never so far outside that numbers lose their sense.</summary>
    Vector2 KeepOnScreen(Vector2 pixel)
    {
        var side = HalfWidth * Unit.X;
        return new(Math.Max(side, Math.Min(pixel.X, Screen.Size.X - side)), Math.Max(-Top * Unit.Y, Math.Min(pixel.Y, Highest)));
    }

    static Vector2 PixelOf(Camera camera, Vector3 place) => camera.ToScreen(place) is var pixel ? new(pixel.X, pixel.Y) : default;
}
