using Game.Combat;
using Game.Tanks.T101;

namespace Game.Battle.Shows;

/// <summary>The giant burns at a single blow. Who has won looks at its wreck, and at its bomb, while the mouse is off already.</summary>
[Resource("Game_SHOW_T101")]
sealed class T101Show() : SkillShow(TankType.T101)
{
    protected override string Stage => Open;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>(base.Cast)
    {
        ['e'] = With(Foe(1200), static () => new FiresAtHero { Patience = 8.5f, Damage = 9000 }),
    };

    protected override bool IsSafe(NetTankBody hero) => hero is T101Tank { IsMouse: true };

    protected override SceneObject[] Steps =>
    [
        Move('a'), Fire('e'), Move('b', delay: 1), SecondSkill('b', says: "show_T101"), Rest(1.5f), Move('g'), Move('h'), Move('e', seconds: 0.3f), Fire('e'), Fire('e', delay: 0.8f),
    ];
}
