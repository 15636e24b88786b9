/*
 * Tells which way a view is going; Idle follows both ends, open and closed.
 */
namespace Game.Framework.Views;

public enum ViewState { Idle = 0, Presenting = 1, Closing = 2 }
