/*
 * Signs a player in through the platform's part on the device, and keeps his identifier sealed in
 * the preferences so that a later start can ask whether he is still known. Login runs SignIn, and
 * the start after the agreement runs Check; both lead a known person to OnPerson, which enters the
 * game only if the key was pressed. State is shared by both paths and tells its listeners of each
 * assignment, even of the same value.
 */
using Game.Account.Channels;

namespace Game.Account.Platforms;

/// <summary>Remembers who has signed in with Apple on this device, and forgets him as soon as he has taken that back.</summary>
public sealed class ApplePluginController : BasePluginController
{
    public const string AppleUserIdKey = "AppleUserId";

    bool loginButtonClicked, waitBinding;

    [field: ThreadStatic] public static event Action? onStateChanged;

    public static AppleLoginState State
    {
        get => state ?? AppleLoginState.Normal;
        private set
        {
            state = value;
            onStateChanged.Tell();
        }
    }

    /// <summary>
    /// Null at first on each thread, since an initializer on a thread-static field would run on one
    /// thread only; the getter turns null into Normal.
    /// </summary>
    [ThreadStatic] static AppleLoginState? state;

    protected override SocialType Platform => SocialType.Apple;

    /// <summary>Who he is opens his account: nobody else can read it.</summary>
    static Secrets Safe => new(Directory.CreateDirectory(Application.Current.Folder).FullName);

    public override void Login(bool bind)
    {
        if (State == AppleLoginState.Unsupport)
            return;
        (loginButtonClicked, waitBinding, State) = (true, bind, AppleLoginState.AreSigning);
        // The tuple above assigns from left to right, so both flags are set before State tells its
        // listeners and before OnPerson reads them.
        SignIn();
    }

    public override void OnNativeCall(string callback, string text)
    {
        if (callback != "OnRevoked")
            return;
        DLog.L(() => $"Received revoked callback {text}");
        Forget();
    }

    /// <summary>Looks whether the player of last time is still known there. He is not logged in before he presses the key.</summary>
    protected override void InitSDKAfterAgreenment()
    {
        if (!CallJava.NativeSide.Has(Platform))
            State = AppleLoginState.Unsupport;
        else if (Preferences.GetString(AppleUserIdKey) is { Length: > 0 } kept && Safe.Open(kept) is { } person)
            Check(person);
    }

    async void Check(string person)
    {
        State = AppleLoginState.CheckingCredentials;
        try
        {
            if (!await CallJava.NativeSide.Knows(Platform, person))
                Forget();
            else if (State == AppleLoginState.CheckingCredentials) // meanwhile he may have pressed the key
                OnPerson(person);
        }
        catch (Exception error)
        {
            DLogWarning.L(() => $"Error while trying to get credential state {error.GetType().Name} {error.Message}");
            // A failed question proves nothing about him: his identifier stays kept, and the next
            // start asks again.
            State = AppleLoginState.Normal;
        }
    }

    async void SignIn()
    {
        AvoidClickController.ActivateAvoid(true);
        try
        {
            if (await CallJava.NativeSide.SignIn(Platform) is { } person)
            {
                Preferences.SetString(AppleUserIdKey, Safe.Seal(person));
                OnPerson(person);
            }
            else
                State = AppleLoginState.Normal;
        }
        catch (Exception error)
        {
            DLogWarning.L(() => $"Sign in with Apple failed {error.GetType().Name} {error.Message}");
            State = AppleLoginState.Normal;
        }
        finally
        {
            AvoidClickController.ActivateAvoid(false);
        }
    }

    void OnPerson(string person)
    {
        DLog.L(() => $"for bind: {waitBinding}");
        // Without a pressed key this comes from the check at the start, so he stays logged out and
        // State returns to Normal.
        if (loginButtonClicked)
            Enter(person, waitBinding);
        else
            State = AppleLoginState.Normal;
    }

    static void Forget()
    {
        State = AppleLoginState.Normal;
        Preferences.Delete(AppleUserIdKey);
    }
}
