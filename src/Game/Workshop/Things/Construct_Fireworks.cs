using Game.Battlefield.Props;
using Game.Combat.Driving;
using Game.Combat.Projectiles;

namespace Game.Workshop.Things;

/// <summary>A box of fireworks. As a parcel it is a present for the enemies of whoever sets it off: it does him no harm, and light tanks do not survive it.</summary>
public sealed class Construct_Fireworks : ConstructObject
{
    /// <summary>What a map says of one that is a parcel.</summary>
    public const string Parcel = "parcel";

    /// <summary>Enough for a whole guard of the usual armour.</summary>
    const int Damage = 2600;

    bool isParcel;

    public override void ReadData(string info) => isParcel = info == Parcel;

    protected override void SetUp(SceneObject part)
    {
        if (!isParcel)
            return;
        var powder = part.Get<NetExplosionBarrel>();
        (powder.HeedsPlayersOnly, powder.damage.damage, powder.damage.dontHurtSelf) = (true, Damage, true);
        part.Get<Bullseye>().Blast = powder.damage.range;
        part.Add(new Tinder { Powder = powder });
    }

    /// <summary>Belts carry it on while a shell is on its way: one that flies past it closely is enough.</summary>
    sealed class Tinder : VComponent
    {
        /// <summary>Metres from its middle.</summary>
        const float Near = 1.5f;

        public required NetExplosionBarrel Powder { get; init; }

        protected override void OnFixedUpdate()
        {
            if (!Powder.Exploded && FlyerExplosionObject.IShellPool.Find(shell => !shell.Exploded && Vector3.Distance(shell.MyTransform.Position, Powder.Center) < Near) is { } spark)
                Powder.SerSetOff(spark.ShellDamage.By);
        }
    }
}
