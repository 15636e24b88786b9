using Game.Combat;
using Game.Combat.Paints;

namespace Game.Battle.Levels;

/// <summary>
/// An eye over the player's own tank says whether bushes hide him. It closes when he is in, blinks up when he gives himself away by a shot, and goes when he comes out.
/// </summary>
sealed class HidingEye : VComponent
{
    /// <summary>Metres on the screen above the tank, and towards the camera: nothing hides it.</summary>
    const float High = 3.1f, Nearer = 3;

    /// <summary>Seconds: until it stands there, until its lid has come down, and how long it stays after he has come out.</summary>
    const float Jump = 0.22f, Blink = 0.16f, Farewell = 0.7f;

    /// <summary>Of its lid, when it is up.</summary>
    const float Up = 0.05f;

    SceneObject? eye, lid;
    NetTankBody? player;
    HealthColor? look;
    double hiddenAt = double.MinValue;
    float size, closed;

    /// <summary>Whether nobody sees the player's tank.</summary>
    public bool IsClosed => closed == 1;

    /// <summary>After the camera, or else it would lag behind.</summary>
    protected override int Weight => -100;

    protected override void OnLateUpdate()
    {
        if (player != BaseCampObject.localCampObject)
            (player, look) = (BaseCampObject.localCampObject as NetTankBody, BaseCampObject.localCampObject?.Object.FindBelow<HealthColor>());
        var isHidden = player is { IsDestroyed: false, hp: > 0 } && look is { IsDestroyed: false, inBushState: true };
        if (isHidden)
            hiddenAt = Time.Now;
        var isThere = isHidden || player is { IsDestroyed: false, hp: > 0 } && Time.Now - hiddenAt < Farewell;
        size = Math.Clamp(size + (isThere ? Time.Delta : -Time.Delta) / Jump, 0, 1);
        closed = Math.Clamp(closed + (isHidden && size == 1 && player!.turret is not { HasJustFired: true } ? Time.Delta : -Time.Delta) / Blink, 0, 1);
        eye?.SetActive(size > 0);
        if (size > 0 && Screen.IsWatched && Camera.Main?.Object is { } view && player is { IsDestroyed: false })
            Show(view, player.Object.Position);
    }

    void Show(SceneObject view, Vector3 place)
    {
        if (eye == null)
        {
            eye = Scene.Active.Add(new SceneObject("hiding eye") { Model.Of<HidingEyeModel>().Stand() });
            lid = eye.Part("lid");
        }
        eye.Rotation = view.Rotation;
        eye.Position = place + view.Up * High - view.Forward * Nearer;
        eye.LocalScale = new(Math.Max(0.01f, Ease.Spring(size)));
        lid!.LocalScale = new(1, float.Lerp(Up, 1, closed), 1);
    }
}
