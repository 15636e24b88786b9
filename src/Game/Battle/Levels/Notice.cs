using Game.Combat;
using Game.Presentation.Audio;
using Game.Tanks.Kit;

namespace Game.Battle.Levels;

/// <summary>
/// An exclamation mark jumps out of somebody's head, with a chirp, and his eyes widen: he has noticed the player. Or a question mark: he wonders where the player is.
/// </summary>
public sealed class Notice : VComponent
{
    /// <summary>Seconds: until it stands there, until it goes, and until it is gone.</summary>
    const float Jump = 0.22f, Stay = 0.95f, End = 1.1f;

    /// <summary>Metres on the screen from the middle of a tank: beside its name, and how high at first and then. Nearer to the camera nothing hides it.</summary>
    const float Aside = 2.8f, Low = -0.6f, High = 0.5f, Nearer = 2;

    double start;

    public required BaseLifeObject Head { get => field.Alive()!; init; }

    public static void Over(BaseLifeObject head, bool isQuestion = false)
    {
        BattlefieldSounds.Noticed.PlayAt(head.Object.Position, pitch: isQuestion ? 0.7f : 1);
        if (!Screen.IsWatched)
            return;
        if (!isQuestion)
            WideEyes.On(head.Object);
        Scene.Active.Add(new SceneObject("notice", scale: new(0.01f)) { isQuestion ? Model.Of<QuestionModel>().Stand() : Model.Of<NoticeModel>().Stand(), new Notice { Head = head } });
    }

    protected override void OnStart() => start = Time.Now;

    protected override void OnLateUpdate()
    {
        var age = (float)(Time.Now - start);
        if (age > End || Head is not { hp: > 0 } head)
        {
            Object.Destroy();
            return;
        }
        var jump = Ease.Spring(Math.Min(1, age / Jump));
        Object.Rotation = Camera.Main?.Object.Rotation ?? Quaternion.Identity; // it stands upright on the screen
        var inward = Vector3.Dot(head.Object.Position - (Camera.Main?.Object.Position ?? default), Object.Right) > 0 ? -1 : 1; // or the edge would cut it off
        Object.Position = head.Object.Position + Object.Right * (Aside * inward) + Object.Up * float.Lerp(Low, High, jump) - Object.Forward * Nearer;
        Object.LocalScale = new(Math.Max(0.01f, jump * (1 - Ease.Between(Stay, End, age))));
    }
}
