using Game.Combat;
using Game.Combat.Deaths;

namespace Game.Tanks.KongFuTank;

/// <summary>The light on the hull glows while the tank stands, and is dim while it drives. It lies beside the body.</summary>
public sealed class KongFuTankRedLight : Component, IEndsWithTank
{
    bool frameMoved;

    public required SceneObject Light { get; init; }

    protected override void OnEnable() => Object.Get<NetTankBody>().onMove += Note;

    protected override void OnDisable()
    {
        Object.Get<NetTankBody>().onMove -= Note;
        Light.SetActive(false);
    }

    protected override void OnFixedUpdate()
    {
        if (Light.IsSwitchedOn == frameMoved)
            Light.SetActive(!frameMoved);
        frameMoved = false;
    }

    void Note(Vector2 way, bool isForward) => frameMoved = true;
}
