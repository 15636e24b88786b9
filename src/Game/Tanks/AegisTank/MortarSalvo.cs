using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.AegisTank;

/// <summary>The Hoplite throws six bombs backwards, one after the other, and all equally far. Whoever drives meanwhile lays a carpet.</summary>
public sealed class MortarSalvo : Skill<Place>
{
    const int TOTAL_MORTAR_COUNT = 6;

    /// <summary>Seconds from the open mortars to the first bomb, and from each to the next.</summary>
    const float MORTAR_START_DELAY = 0.1f, MORTAR_INTERVAL = 0.5f;

    /// <summary>Seconds by which the turret has turned before the mortars are open.</summary>
    const float Early = 0.1f;

    public required AegisTurret Gun { get; init; }

    /// <summary>Shows its driver where the next bomb comes down.</summary>
    public MarkController? Mark { get; set; }

    protected override int DueFrame => NetFrame.CurrentFrame;

    protected override bool GoesOn => IsAtWork;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Gun.mortarDamage.damage = ValueAt(level);
    }

    protected override Place Aim(Vector2 touch) => new(Tank.PointAt(touch).from);

    protected override bool Allows(ref Place order) => Tank.turret == Gun;

    protected override void Do(in Place order) => Run(Fire(order.at));

    protected override void OnUpdate()
    {
        if (Gun.IsLaid && BaseCampObject.localCampObject == Tank)
            Mark?.PutMarkTo(Gun.Landing);
    }

    IEnumerator<Wait> Fire(Vector3 place)
    {
        using var silent = Gun.fireCD.Hold();
        try
        {
            var opening = Gun.Opening.Play(true);
            Gun.Lay(place, opening - Early);
            var next = Time.Now + opening + MORTAR_START_DELAY - NetFrame.TurretDelay;
            for (var shot = 0; shot <= TOTAL_MORTAR_COUNT; shot++, next += MORTAR_INTERVAL)
            {
                yield return Wait.Seconds((float)(next - Time.Now));
                if (!Gun.IsLaid)
                    yield break; // somebody has knocked it off
                if (shot < TOTAL_MORTAR_COUNT)
                    Gun.FireMortar(shot % 2 == 0 ? Gun.Right : Gun.Left);
            }
            Mark?.GetBackMark();
            Gun.Rest(opening - Early);
            yield return Wait.Seconds(Gun.Opening.Play(false));
        }
        finally
        {
            Gun.LowerMortars();
            Mark?.GetBackMark();
        }
    }
}
