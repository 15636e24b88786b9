using Game.Combat.Damages;
using Game.Combat.Skills;

namespace Game.Tanks.T80;

/// <summary>The Rhino. Its hide is thick in front, thinner on the flanks, and like everybody's behind. Explosions do not move it.</summary>
public sealed class T80Tank : SingleSkillTankBody
{
    /// <summary>The share of the damage that reaches it from the front, from the side and from behind, as it is and in siege.</summary>
    static readonly (float Front, float Side, float Back) Usual = (0.5f, 0.8f, 1), InSiege = (0.2f, 0.5f, 1);

    public override TankType tankType => TankType.T80;
    public override float RotateThresholdOriginV => 20;
    public override bool CanBeAddRangeExplosionForce => false;

    protected override int PreProcess_ApplyDamage(Damage d, SceneObject? source)
    {
        using var hide = Injure(d.holderTrans.Alive() is { } hit ? ShareFrom(Object.PointToLocal(hit.Position)) : 1);
        return base.PreProcess_ApplyDamage(d, source);
    }

    float ShareFrom(Vector3 place)
    {
        var (hide, aside) = (Form == TankForm.Usual ? Usual : InSiege, Math.Abs(place.X));
        return place.Z > aside ? hide.Front : -place.Z > aside ? hide.Back : hide.Side;
    }
}
