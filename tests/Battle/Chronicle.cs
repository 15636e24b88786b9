using Game.Combat;
using Game.Combat.Projectiles;

namespace Tests.Battle;

/// <summary>What a peer has seen of a battle: each hit, each death, each launch and each explosion.</summary>
sealed class Chronicle
{
    readonly List<string> lines = [];

    /// <summary>Begins to write on this thread.</summary>
    public Chronicle()
    {
        BaseLifeObject.onGotDamageInfoGlobal += (info, life, attacker) => lines.Add($"{life.Net.Id} hit by {attacker?.Net.Id}: {life.hp} {life.armor} {info.extraEffect}");
        BaseLifeObject.onDeadGlobal += life => lines.Add($"{life.Net.Id} dead");
        CommandAbleExplosionObject.onCommandableObjectInit += shell => lines.Add($"{shell.Net.Id} launched from {Round(shell.Object.Position)}");
        CommandAbleExplosionObject.onCommandableObjectExplod += shell => lines.Add($"{shell.Net.Id} exploded");
    }

    /// <summary>All, in an order that does not depend on what came first within a few frames.</summary>
    public string[] Read(string what) => [.. lines.Where(line => line.Contains(what)).Order()];

    static string Round(Vector3 place) => $"{place.X:f2} {place.Y:f2} {place.Z:f2}";
}
