using Game.Combat.Damages;

namespace Game.Combat.Paints;

/// <summary>Bushes hide a tank from everybody, but its own player still sees where it stands and where its gun points. It lies beside the <see cref="HealthColor"/>.</summary>
public sealed class BushGhost : VComponent
{
    static readonly Color Pale = Color.White with { A = 0.45f };

    readonly List<ModelView> ghosts = [];
    HealthColor? look;
    BaseLifeObject? tank;

    protected override void OnStart()
    {
        (look, tank) = (Object.Find<HealthColor>(), Object.Find<BaseLifeObject>());
        look?.onGetInBush += Show;
        tank?.onDead += Vanish;
    }

    protected override void OnDestroy()
    {
        look?.onGetInBush -= Show;
        tank?.onDead -= Vanish;
    }

    void Show(bool isHidden)
    {
        Vanish(default);
        if (isHidden && tank is { hp: > 0 } && tank == BaseCampObject.localCampObject)
            foreach (var part in look!.HiddenParts)
                ghosts.Add(part.Object.Add(new ModelView
                {
                    Shape = part.Shape, Material = part.Material, TeamColor = part.TeamColor, HiddenColor = TeamColors.Own, Color = Pale, CastsShadow = false,
                }));
    }

    /// <summary>Its wreck is seen by all.</summary>
    void Vanish(DeadType type)
    {
        foreach (var ghost in ghosts)
            ghost.Alive()?.Object.Remove(ghost);
        ghosts.Clear();
    }
}
