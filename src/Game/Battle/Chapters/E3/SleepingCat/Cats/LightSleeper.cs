using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles;

namespace Game.Battle.Chapters.E3.Cats;

/// <summary>
/// Hears every shot. After the second from the same place a paw comes down there, whoever has fired: who keeps moving gets away. Then she is content for a while,
/// and hears nothing.
/// </summary>
sealed class LightSleeper : Component
{
    /// <summary>Seconds from the second shot to the blow.</summary>
    public const float Warning = 0.8f;

    /// <summary>So far from its middle the paw hurts, in metres.</summary>
    public const float Reach = 2.5f;

    /// <summary>Seconds after the blow in which she purrs.</summary>
    public const float Bliss = 4;

    /// <summary>Two shots are as one to her if they come from the same gun in so many seconds.</summary>
    const float Volley = 0.6f;

    /// <summary>For so many seconds she remembers a shot, longer than any gun needs for the next, and so many metres away is still the same place.</summary>
    const float Memory = 5.5f, Nearby = 4;

    /// <summary>How far and how hard the floor shakes, in metres and in metres per second.</summary>
    const float ShakeRange = 5, ShakeForce = 5;

    readonly List<(double Time, Vector3 Place, SceneObject? Shooter)> heard = [];
    readonly Damage slap = new() { damage = 1500, isRealDamage = true };
    bool isStruck = true;

    /// <summary>Somebody has fired, from there.</summary>
    public event Action<Vector3>? Heard;

    /// <summary>Somebody has fired once too often: she wakes up.</summary>
    public event Action? Woken;

    /// <summary>Her paw has come down.</summary>
    public event Action? Struck;

    /// <summary>Where her paw comes down, or has come down last.</summary>
    public Vector3 Target { get; private set; }

    /// <summary>Seconds until her paw comes down there, or below 0 since it has.</summary>
    public float BlowIn => (float)(blowAt - Time.Now);

    double blowAt = double.MinValue;

    protected override void OnEnable() => Bang.Heard += Hear;
    protected override void OnDisable() => Bang.Heard -= Hear;

    protected override void OnFixedUpdate()
    {
        if (isStruck || BlowIn > 0)
            return;
        isStruck = true;
        foreach (var life in BaseLifeObject.LifeObjectsPool.ToArray())
            if (life.hp > 0 && life.Object.Position - Target is var way && Math.Abs(way.Y) < Reach && way.XZ_To_Vector2().Length() < Reach)
            {
                slap.MakeDamage(life, Object);
                Flattened.Press(life);
            }
        NetGameControllerBase.instance?.SerBroadcastAreaExplosionFx(Target, ShakeRange, ShakeForce);
        Struck.Tell();
    }

    void Hear(Bang bang)
    {
        var shooter = bang.Source.Alive();
        var (now, place) = (Time.Now, (shooter?.Position ?? bang.Place) with { Y = Object.Position.Y });
        heard.RemoveAll(shot => now - shot.Time > Memory);
        if (heard.Exists(shot => shot.Shooter == shooter && now - shot.Time < Volley))
            return;
        Heard.Tell(place);
        if (BlowIn > -Bliss)
            return;
        if (heard.Exists(shot => Vector3.Distance(shot.Place, place) < Nearby))
        {
            heard.Clear();
            (Target, blowAt, isStruck) = (place, now + Warning, false);
            Woken.Tell();
        }
        else
            heard.Add((now, place, shooter));
    }
}
