using Game.Ai.Behaviours;
using Game.Ai.Conditions;
using Game.Ai.Trees;

namespace Game.Ai.Minds;

/// <summary>
/// A tree by which the computer drives a tank, out of the parts below. What stands first goes first. Whatever begins when something was heard, felt or
/// lost goes on until it is done, unless an enemy comes into sight.
/// </summary>
abstract class Mind : Template
{
    protected sealed override SceneObject Build(string name) => new(name) { new BTNode(), Branches };

    protected abstract SceneObject[] Branches { get; }

    /// <summary>As long as it sees an enemy, it keeps its gun on him and fires.</summary>
    /// <param name="move">How it drives meanwhile.</param>
    /// <param name="agility">The share of shells that it tries to dodge.</param>
    /// <param name="keepsItsWay">Whether it leaves its way for nobody, even if no shot gets to him from there.</param>
    /// <param name="memory"><inheritdoc cref="BTIfFoundEnemy.memory" path="/summary"/></param>
    protected static SceneObject Fight(BTAttack attack, BTBehaviour move, float agility = 0, bool keepsItsWay = false, float memory = 0, params BTBehaviour[] meanwhile) => new("fight")
    {
        new BTConditionNode(), new BTIfFoundEnemy { memory = memory },
        Do("fire", [new BTTurretLockTarget(), attack, .. meanwhile]),
        new("shell") { new BTConditionNode(), new BTIfShellComing { attention = agility }, Do("dodge", new BTSidestep()) },
        Fetch(),
        Do("covered", keepsItsWay ? [] : [new BTSeekShot()]),
        Do("move", move),
    };

    /// <summary>If its tank can steal turrets, it does not leave one lying about.</summary>
    protected static SceneObject Fetch() => Do("fetch", new BTFetchTurret());

    /// <summary>Bricks do not keep it from whom it hears behind them, or from what lies there.</summary>
    protected static SceneObject BreakIn() => Do("break in", new BTBreakIn());

    /// <summary>Hit from somewhere, it turns its gun there and gets out of the way.</summary>
    /// <param name="seconds">For how long.</param>
    protected static SceneObject LookForShooter(float seconds) => new("hit")
    {
        new BTConditionNode { isContinueNode = true }, new BTIfGotDamage(),
        StopIfEnemy(),
        Do("look there", new BTRotateTurret { type = RotateTurretType.RotateToDamageSourcePos }, new BTSidestep { seconds = seconds }),
        Do("done", new BTSetNoContinueNode()),
    };

    /// <summary>It goes to where a shot has been heard.</summary>
    protected static SceneObject FollowShots() => new("shot heard")
    {
        new BTConditionNode { isContinueNode = true }, new BTIfHearFire(),
        StopIfEnemy(),
        Do("go there", new BTRotateTurret { type = RotateTurretType.RotateToHearFirePos }, new BTMoveTo { targetType = Destination.HearFirePlace }),
        Do("done", new BTSetNoContinueNode(), new BTSetLostHearFire()),
    };

    /// <summary>It goes to where it has last seen its enemy, then on to where he may be by now, and looks around there.</summary>
    /// <param name="patience">Seconds until it gives up.</param>
    protected static SceneObject Chase(float patience) => new("enemy lost")
    {
        new BTConditionNode { isContinueNode = true }, new BTIfLastTargetNotNull(),
        StopIfEnemy(),
        Do("go there", new BTMoveTo { targetType = Destination.LastTargetPos }),
        Do("go on", new BTMoveTo { targetType = Destination.WhereTargetWent }),
        Do("look around", new BTLookAround { interval = 0.6f, breadth = 110 }, new BTWaitSeconds { keepSeconds = patience }),
        Do("done", new BTSetNoContinueNode(), new BTSetLostLastTarget()),
    };

    /// <summary>It hears an engine, and goes to see whose it is.</summary>
    /// <param name="earshot">Metres.</param>
    /// <param name="leash">How far it leaves its home for that, in metres.</param>
    protected static SceneObject GoAndSee(float earshot, float leash = 1000) => Do("engine heard", new BTGoAndSee { earshot = earshot, leash = leash });

    /// <summary>When nothing is going on.</summary>
    protected static SceneObject Idle(BTBehaviour patrol, float lookAround = 1.6f) => Do("idle", patrol, new BTLookAround { interval = lookAround });

    protected static SceneObject Do(string name, params BTBehaviour[] behaviours)
    {
        var node = new SceneObject(name) { new BTBehaviourNode() };
        foreach (var behaviour in behaviours)
            node.Add(behaviour);
        return node;
    }

    static SceneObject StopIfEnemy() => new("enemy") { new BTConditionNode(), new BTIfFoundEnemy(), Do("stop", new BTSetNoContinueNode()) };
}
