using Game.Combat.FlyOuts;
using Game.Combat.Shields;

namespace Game.Tanks.AegisTank;

/// <summary>Swings the shields out and holds them where the tank is, however that turns. Once raised, they stay up for their time, even over a wreck.</summary>
public sealed class AegisShieldController : TankSubObject
{
    /// <summary>Seconds for which they are up.</summary>
    const float SHIELD_DURATION = 4;

    SceneObject tankTrans = null!;
    GoToRotation goToRotation = null!;
    Routine? cycle;
    Lean lean;

    public required AegisShieldCollider shieldCollider { get; init; }

    /// <summary>Spreads the shields.</summary>
    public required AnimationCtrl shieldAnimation { get; init; }

    /// <summary>Is heard when they go up, and down.</summary>
    public required SoundSource audioSource { get; init; }

    /// <summary>What is seen of them, about their middle.</summary>
    public required SceneObject Wall { get; init; }

    /// <summary>Where the tank is touched while it carries them.</summary>
    public Collider? Carried { get; set; }

    public bool opened { get; private set; }

    /// <param name="dir">Where they look.</param>
    public void OpenAegisShield(Vector3 dir)
    {
        cycle?.Stop();
        cycle = Run(Cycle(dir));
    }

    protected override void OnCreate()
    {
        tankTrans = Object.Parent!;
        goToRotation = Object.Add(new GoToRotation());
    }

    protected override void OnLateUpdate()
    {
        if (tankTrans.IsDestroyed)
            Object.Destroy();
        if (!opened)
            return;
        Object.Position = tankTrans.Position;
        lean.Follow(Object, shieldCollider.open);
        Wall.LocalRotation = Space.Turn(lean.Degrees, 0);
    }

    IEnumerator<Wait> Cycle(Vector3 dir)
    {
        opened = true;
        Object.Detach(); // not as parts that a dying tank loses
        OnFlyOut();
        Carried?.IsEnabled = false;
        Swing(true);
        goToRotation.RotateTo(Space.Look(dir), shieldAnimation.Length);
        yield return Wait.Seconds(shieldAnimation.Length);
        shieldCollider.Open();
        yield return Wait.Seconds(SHIELD_DURATION);
        shieldCollider.Close();
        Swing(false);
        goToRotation.RotateTo(tankTrans, shieldAnimation.Length);
        yield return Wait.Seconds(shieldAnimation.Length + Time.Step);
        Object.SetParent(tankTrans);
        (Object.LocalPosition, Object.LocalRotation) = (default, Quaternion.Identity);
        (opened, lean, Wall.LocalRotation) = (false, default, Quaternion.Identity);
        Carried?.IsEnabled = true;
        OnFlyBack();
    }

    void Swing(bool up)
    {
        audioSource.Play();
        if (up)
            shieldAnimation.PlayForward();
        else
            shieldAnimation.PlayBack();
    }
}
