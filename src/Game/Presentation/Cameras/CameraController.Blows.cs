namespace Game.Presentation.Cameras;

/// <content>What the player feels through the camera: explosions shake it, and the own gun kicks it back.</content>
public sealed partial class CameraController
{
    /// <summary>Seconds.</summary>
    const float shakeDuration = 0.8f, swingDuration = 0.1f;

    /// <summary>Metres of the first swing; they grow smaller.</summary>
    const float startAmplitude = 0.1f;

    /// <summary>Seconds until the kick is at its farthest, and until it is over.</summary>
    const float recoilPeak = 0.033f, recoilDuration = 0.396f;

    bool startShake, startRecoil;
    float timePassed, t1, t2, recoilTimePassed;
    Vector3 startPos, endPos, recoilPos;

    /// <summary>Something has exploded. A shake that is on its way begins anew.</summary>
    public void ShakeCamera()
    {
        (timePassed, t1, t2) = (0, 0, swingDuration / 2); // from the middle, half a swing
        endPos = default;
        startShake = true;
        AimSwing();
    }

    /// <summary>The player's gun has fired.</summary>
    /// <param name="forwardVec">Where to. A shot along the view gives no kick.</param>
    /// <param name="recoilMount">Metres.</param>
    public void RecoilCamera(Vector3 forwardVec, float recoilMount)
    {
        recoilPos = (Object.DirectionToLocal(forwardVec) with { Z = 0 }).Normalised() * recoilMount;
        recoilTimePassed = 0;
        startRecoil = true;
    }

    void MoveByBlows()
    {
        if (startShake || startRecoil)
            Object.LocalPosition = NextShake() - NextRecoil();
    }

    Vector3 NextShake()
    {
        if (!startShake)
            return default;
        timePassed += Time.Delta;
        if (timePassed >= shakeDuration)
        {
            startShake = false;
            return default;
        }
        if (timePassed > t2)
        {
            (t1, t2) = (t2, t2 + swingDuration);
            AimSwing();
        }
        return Space.Lerp(startPos, endPos, (timePassed - t1) / (t2 - t1));
    }

    /// <summary>Each swing crosses to the other side, and the last one comes to rest.</summary>
    void AimSwing()
    {
        startPos = endPos;
        var way = new Vector3(Chance.Between(-1f, 1), Chance.Between(-1f, 1), 0).Normalised();
        endPos = way * (startAmplitude * (1 - timePassed / shakeDuration));
        if (Vector3.Dot(startPos, endPos) > 0)
            endPos = -endPos;
        if (shakeDuration - timePassed < swingDuration)
            endPos = default;
    }

    Vector3 NextRecoil()
    {
        if (!startRecoil)
            return default;
        recoilTimePassed += Time.Delta;
        if (recoilTimePassed < recoilPeak)
            return recoilPos * (recoilTimePassed / recoilPeak);
        startRecoil = recoilTimePassed < recoilDuration;
        return startRecoil ? recoilPos * ((recoilDuration - recoilTimePassed) / (recoilDuration - recoilPeak)) : default;
    }
}
