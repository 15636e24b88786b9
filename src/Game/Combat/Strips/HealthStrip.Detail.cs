namespace Game.Combat.Strips;

// How much of it there is: all that it can tell, or a small bar for whom the player has nothing to do with just now.
public partial class HealthStrip
{
    /// <summary>Metres: an enemy who is nearer to the player tells all.</summary>
    const float Near = 6;

    /// <summary>So does whoever he points at; so near, in parts of the screen's height.</summary>
    const float Pointed = 0.12f;

    /// <summary>Seconds for which it stays so after that, or after a hit.</summary>
    const float Memory = 2;

    /// <summary>The size of one that tells little, in parts of a whole one.</summary>
    const float Small = 0.75f;

    /// <summary>How quickly it grows and shrinks, comes and goes, for each second.</summary>
    const float Pace = 5;

    double noticedAt = double.NegativeInfinity;

    /// <summary>1 if it tells all, with the name; 0 for a small bar.</summary>
    internal float Detail { get; private set; } = 1;

    /// <summary>How much room a name, a rank or gauges take above the bar, in parts of their row.</summary>
    float Head => hasHead ? Detail : 0;

    /// <param name="pixel">Where its object is on the screen.</param>
    void Notice(Vector2 pixel)
    {
        if (BaseCampObject.localCampObject is not { } player || isHostile && Vector3.DistanceSquared(player.Object.Position, lifeObject!.Object.Position) < Near * Near
            || HealthStripManager.instance is { } all && Vector2.Distance(pixel, all.Aim) < Pointed * Screen.Size.Y)
            noticedAt = Time.Now;
        var next = isHoledObject ? 1 : Approach(Detail, Time.Now - noticedAt < Memory);
        if (next == Detail)
            return;
        Detail = next;
        PlaceHead();
    }

    void PlaceHead()
    {
        Parts.Head.Alpha = Detail;
        if (!isHoledObject)
            Parts.Buffs.Rect.At = new(0, BuffPlace - RowHeight * (1 - Head));
    }

    static float Approach(float share, bool isUp) => Math.Clamp(share + (isUp ? Pace : -Pace) * Time.Delta, 0, 1);
}
