/// <summary>How the button of an ability aims it.</summary>
public enum AbilityControlType { SINGLE_PRESS, TARGET_SELECT, TARGET_DIRECTION, HOLD, PASSIVE }
