namespace Game.Combat.Damages;

/// <summary>What was special about a hit: it hit a weak spot, it bounced off, or it blew up the ammunition.</summary>
public enum ExtraEffectType : ushort { None, Crit, Bounce, Blast }
