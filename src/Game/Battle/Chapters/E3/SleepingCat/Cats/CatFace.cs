using Game.Battle.Levels;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E3.Cats;

/// <summary>What one sees of her mood: she breathes, her ears follow every shot, and one eye opens before her paw comes.</summary>
sealed class CatFace : Component
{
    /// <summary>Seconds of a breath, and how much higher she is then.</summary>
    const float Breath = 3.6f, Swell = 0.035f;

    /// <summary>Degrees: how far an ear turns to a shot, and the tip of her tail when she minds.</summary>
    const float Prick = 26, Flick = 38;

    Spring leftEar = new(160, 7), rightEar = new(160, 7), tail = new(26, 2.6f), eye = new(220, 22);
    SceneObject body = null!, head = null!, tip = null!, left = null!, right = null!;
    Quaternion leftRest, rightRest, headRest;
    Vector3 headPlace;
    SoundSource purr = null!;
    float untilDream;

    /// <summary>What wakes her. Without it she sleeps, and purrs.</summary>
    public LightSleeper? Sleeper { get; init; }

    public required SceneObject Look { get; init; }

    protected override void OnCreate()
    {
        (body, head, tip, left, right) = (Look.Part("body"), Look.Part("head"), Look.Part("tail tip"), Look.Part("left ear"), Look.Part("right ear"));
        (leftRest, rightRest, headRest, headPlace) = (left.LocalRotation, right.LocalRotation, head.LocalRotation, head.LocalPosition);
        purr = head.Add(new SoundSource { Sound = HouseSounds.Purr });
        Show(open: 0, isContent: false);
    }

    protected override void OnEnable()
    {
        Sleeper?.Heard += Listen;
        Sleeper?.Woken += Complain;
    }

    protected override void OnDisable()
    {
        Sleeper?.Heard -= Listen;
        Sleeper?.Woken -= Complain;
    }

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        var (blow, seconds) = (Sleeper?.BlowIn, Time.Delta);
        var (isAwake, isContent) = (blow is > 0 and <= LightSleeper.Warning or <= 0 and > -0.7f,
            blow is <= -0.7f and > -LightSleeper.Bliss || Sleeper == null || GameOverDetector.Instance is { IsWon: true });
        eye.Follow(isAwake ? 1 : 0, seconds);
        Show(eye.Value, isContent);
        if (purr.IsPlaying != isContent)
            if (isContent)
                purr.Play();
            else
                purr.Stop();
        Dream(seconds);
        leftEar.Follow(0, seconds);
        rightEar.Follow(0, seconds);
        tail.Follow(0, seconds);
        left.LocalRotation = leftRest * Space.Turn(leftEar.Value * 0.5f, leftEar.Value, 0);
        right.LocalRotation = rightRest * Space.Turn(rightEar.Value * 0.5f, -rightEar.Value, 0);
        tip.LocalRotation = Space.Turn(0, 7 * MathF.Sin((float)(Time.Now * 0.9 % Math.Tau)) + tail.Value);

        var breath = MathF.Sin((float)(Time.Now / Breath % 1) * MathF.Tau);
        body.LocalScale = new(1 + 0.4f * Swell * breath, 1 + Swell * breath, 1 + 0.4f * Swell * breath);
        head.LocalPosition = headPlace + new Vector3(0, 0.07f * breath, 0);
        head.LocalRotation = headRest * Space.Turn(0, 0, 1.2f * breath + (isContent ? 3 * MathF.Sin((float)(Time.Now * 2.2 % Math.Tau)) : 0));
    }

    /// <summary>Now and then something twitches: she catches one.</summary>
    void Dream(float seconds)
    {
        if ((untilDream -= seconds) > 0)
            return;
        untilDream = Chance.Between(2.5f, 6);
        (Chance.Next() < 0.5f ? ref leftEar : ref rightEar).Push(Prick * 5);
        tail.Push(Chance.Between(-Flick, Flick) * 3);
    }

    void Complain() => HouseSounds.Mrrp.PlayAt(head.Position);

    /// <summary>The ear that is nearer turns there.</summary>
    void Listen(Vector3 place)
    {
        (Object.PointToLocal(place).X < 0 ? ref leftEar : ref rightEar).Push(Prick * 16);
        tail.Push(Flick * 4);
    }

    /// <param name="open">How far her eyes are open, from 0 to 1. The other one stays half shut: it is only a mouse.</param>
    void Show(float open, bool isContent)
    {
        foreach (var (side, share) in (ReadOnlySpan<(string, float)>)[("left", open), ("right", open * 0.45f)])
        {
            var lid = Look.Part($"{side} open");
            lid.SetActive(share > 0.08f);
            lid.LocalScale = new(1, Math.Max(0.1f, share), 1);
            Look.Part($"{side} asleep").SetActive(share <= 0.08f && !isContent);
            Look.Part($"{side} content").SetActive(share <= 0.08f && isContent);
        }
    }
}
