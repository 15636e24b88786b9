using Game.Ai.Behaviours;
using Game.Ai.Minds;

namespace Game.DevTools.Bouts;

/// <summary>Fights like somebody who has played for an hour: he aims at whom he sees, drives in circles round him, and comes after him.</summary>
[Resource(Path)]
sealed class SimplePlayer : Mind
{
    public const string Path = "11AI/SimplePlayer";

    protected override SceneObject[] Branches => [
        Fight(new() { lockTime = 0.5f, lead = 0.4f, scatter = 6 }, new BTManoeuvre { distance = 8, flanking = 4 }),
        Chase(patience: 1),
        Do("look for him", new BTRandomPatrol(), new BTLookAround { interval = 0.5f, breadth = 110, earshot = 13 }),
    ];
}
