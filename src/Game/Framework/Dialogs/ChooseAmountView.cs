using System.Globalization;

namespace Game.Framework.Dialogs;

/// <summary>Asks the player how many: <c>ChooseAmountView.ShowView(amount => Buy(amount), null, 20, title)</c>.</summary>
public sealed class ChooseAmountView : BaseView
{
    /// <summary>Nobody deals in more at once.</summary>
    public const int TOTAL_MAX = 100;

    int amount = 1, maxCount = TOTAL_MAX;
    Action<int>? confirmAction;
    Action? cancelAction;
    (string Icon, int Each)? price;
    Func<int, bool>? canPay;

    [field: ThreadStatic] public static ChooseAmountView? instance { get; private set; }

    public required Label contentText { get; init; }
    public required TextField amountText { get; init; }
    public required Slider amountSlider { get; init; }
    public required Label mostText { get; init; }

    /// <summary>Says OK, or what so many cost.</summary>
    public required Button confirmButton { get; init; }

    public required UiObject CancelKey { get; init; }

    /// <summary>What is chosen, from 1 to the most that was allowed.</summary>
    public int Amount
    {
        get => amount;
        set
        {
            Take(value);
            amountText.Text = amount.ToString(CultureInfo.InvariantCulture);
        }
    }

    int Written => int.TryParse(amountText.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var written) ? written : 1;

    /// <param name="max">The most that can be chosen; <see cref="TOTAL_MAX"/> at the outside.</param>
    /// <param name="content">What it is about.</param>
    /// <param name="price">What one of them costs, if it costs anything.</param>
    /// <param name="canPay">Whether he has enough for so many: the key is grey if not.</param>
    public static void ShowView(Action<int>? confirmAction, Action? cancelAction, int max, string content, (string Icon, int Each)? price = null, Func<int, bool>? canPay = null) =>
        instance.Alive()?.Show(confirmAction, cancelAction, Math.Clamp(max, 1, TOTAL_MAX), content, price, canPay);

    public void Show(Action<int>? confirmCB, Action? cancelCB, int max, string content, (string Icon, int Each)? price = null, Func<int, bool>? canPay = null)
    {
        (contentText.Text, mostText.Text, maxCount, amountSlider.Max, this.price, this.canPay) = (content, $"{max}", max, max, price, canPay);
        Amount = 1;
        (confirmAction, cancelAction) = (confirmCB, cancelCB);
        PresentView(true);
        Object.Get<Modal>().First = price == null ? null : CancelKey; // Enter buys nothing by itself
    }

    public void OnAddButtonClick() => Amount++;

    public void OnReduceButtonClick() => Amount--;

    /// <summary>The player has written a number, or something else.</summary>
    public void OnAmountButtonFinishEdit() => Amount = Written;

    public void OnConfirmButtonClick()
    {
        var (callBack, chosen) = (confirmAction, amount);
        Close();
        callBack?.Invoke(chosen);
    }

    public void OnCancelButtonClick()
    {
        var callBack = cancelAction;
        Close();
        callBack?.Invoke();
    }

    protected override void OnCreate()
    {
        instance = this;
        amountText.Changed = _ => Take(Written); // the key says at once what a click on it would cost
        amountText.Ended = _ => OnAmountButtonFinishEdit();
        amountText.Submitted = GoOn;
        amountSlider.Moved = value =>
        {
            if ((int)value != amount) // or it would write over what he writes
                Amount = (int)value;
        };
        base.OnCreate();
    }

    /// <summary>Digits are for the number, whoever has the keyboard.</summary>
    protected override void OnUpdate()
    {
        if (viewState != ViewState.Idle || amountText.IsFocused || Focus.IsCovered || !InputDevices.Typed.Any(char.IsAsciiDigit))
            return;
        Focus.Set(amountText.Rect);
        amountText.OnFocused(); // or it would miss the first
    }

    /// <summary>Enter behind a number takes so many. What costs something has a key that says how much: the next Enter presses that.</summary>
    void GoOn()
    {
        if (price == null)
            OnConfirmButtonClick();
        else
            Focus.Set(confirmButton.Rect);
    }

    void Take(int value)
    {
        amount = Math.Clamp(value, 1, maxCount);
        amountSlider.Value = amount;
        confirmButton.Tone = canPay?.Invoke(amount) == false ? Tone.Slate : Tone.Yellow;
        if (price is var (icon, each))
            (confirmButton.Icon, confirmButton.Text) = (icon, Numerals.Of(each * amount));
        else
            (confirmButton.Icon, confirmButton.Key) = ("", "ok");
    }

    /// <summary>Before the answer is told: whoever hears it may ask for the next amount at once.</summary>
    void Close()
    {
        (confirmAction, cancelAction) = (null, null);
        PresentView(false);
    }
}
