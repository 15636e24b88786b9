using Game.Combat;

namespace Game.Tanks.Kit;

/// <summary>The usual tank: its body needs to know no parts of the model.</summary>
public abstract class TankTemplate<TModel, TBody> : TankTemplate<TModel>
    where TModel : TankModel, new()
    where TBody : NetTankBody, new()
{
    protected sealed override NetTankBody Body(SceneObject stand) => new TBody();
}
