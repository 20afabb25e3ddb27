/// <summary>One turn of a laser: so many degrees, whose sign is the direction, in so many seconds.</summary>
public sealed record RotationWrapper(float rotationDegrees, float timeToRotate);
