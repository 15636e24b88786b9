namespace Game.Combat;

// A tank can be thrown to where it lies wedged in, between two walls or behind a tree, and can neither drive nor fall. Nobody has to wait for his death there.
public partial class NetTankBody
{
    /// <summary>Seconds in which it may get up by itself.</summary>
    const float MostWedged = 2.5f;

    /// <summary>Metres between places that are remembered, and above one of them at which it comes back: it lands with a thud.</summary>
    const float Apart = 2, Drop = 0.8f;

    float wedgedTime;
    Vector3 stood, stoodBefore;

    /// <summary>A step of the server: puts it back to where it last drove, if it lies wedged in.</summary>
    void Rescue()
    {
        if (IsCarried)
            return;
        if (HasCollision)
        {
            wedgedTime = 0;
            if (Vector3.DistanceSquared(Object.Position, stood) > Apart * Apart)
                (stoodBefore, stood) = (stood, Object.Position);
        }
        else if (IsTouching && !inWater && KeepBalance && (wedgedTime += Time.Step) > MostWedged)
        {
            wedgedTime = 0;
            ChangePosition(stoodBefore + new Vector3(0, Drop, 0));
        }
    }
}
