using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Devices.Springs;

/// <summary>When a tank comes near, Jack lifts his lid a little and looks out: he can hardly wait.</summary>
public sealed class Peeking : Component
{
    /// <summary>Metres.</summary>
    const float Down = 1.45f, Up = 0.55f;

    /// <summary>How far he lifts the lid, and how it trembles, in degrees.</summary>
    const float Slit = 56, Tremble = 2.5f;

    Spring opening = new(160, 14);
    bool wasNear;

    /// <summary>From how far he hears a tank, in metres.</summary>
    public float Near { get; set; } = 6.5f;

    public required ClipPlayer Clips { get; init; }
    public required SceneObject Lid { get; init; }
    public required SceneObject Neck { get; init; }
    public required SceneObject Coil { get; init; }
    public required SceneObject Jack { get; init; }

    protected override void OnUpdate()
    {
        if (Clips.IsPlaying)
        {
            opening.Jump(0);
            return;
        }
        var isNear = HasGuest();
        if (isNear && !wasNear)
            BattlefieldSounds.Creak.PlayAt(Object.Position, volume: 0.5f);
        wasNear = isNear;
        if (!isNear && opening.Value < 0.01f)
        {
            if (Neck.IsActive)
                Show(0);
            return;
        }
        opening.Follow(isNear ? 1 : 0, Time.Delta);
        Show(Math.Max(0, opening.Value));
    }

    void Show(float share)
    {
        Neck.SetActive(share > 0);
        Lid.LocalRotation = Space.Turn(0, 0, -share * (Slit + Tremble * MathF.Sin((float)Time.Now * 34)));
        Coil.LocalScale = new(1, 0.05f, 1);
        Jack.LocalPosition = new(0, float.Lerp(-Down, -Up, share), 0);
    }

    /// <summary>Somebody is near, and nobody stands on the lid.</summary>
    bool HasGuest()
    {
        var isNear = false;
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is BaseTankBody { hp: > 0 } && Vector3.DistanceSquared(life.Object.Position, Object.Position) is var square && square < Near * Near)
            {
                if (square < SpringModel.Size * SpringModel.Size / 2)
                    return false;
                isNear = true;
            }
        return isNear;
    }
}
