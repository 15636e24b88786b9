using Game.Battle.Levels;

namespace Game.Battle.Chapters.E8.Flying;

/// <summary>Something hangs from a balloon, too high for a tank. A shot brings it down.</summary>
sealed class OnBalloon : ShotTrigger
{
    /// <summary>Metres above the ground, and how hard it falls, in metres per second squared.</summary>
    const float High = 2.6f, Fall = 12;

    Balloon? balloon;
    SceneObject? solid;
    float speed;

    public override bool IsReady => balloon != null;

    protected override void OnStart()
    {
        Object.Position += new Vector3(0, High, 0);
        balloon = Object.Add(Balloon.Build(2, at: new(0, 1.6f, 0))).Get<Balloon>();
        solid = Object.Add(new SceneObject("solid") { new BoxCollider { Size = new(1.5f, 6, 1.5f), Center = new(0, 2, 0) } });
    }

    protected override void OnHit()
    {
        balloon!.Burst();
        solid!.Destroy();
        balloon = null;
    }

    protected override void OnUpdate()
    {
        if (balloon != null || Object.Position.Y <= 0)
            return;
        speed += Fall * Time.Delta;
        Object.Position = Object.Position with { Y = Math.Max(0, Object.Position.Y - speed * Time.Delta) };
    }
}
