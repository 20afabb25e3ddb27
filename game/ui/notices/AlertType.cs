/// <summary>How a toast looks.</summary>
public enum AlertType { DEFAULT, WARNING, ERROR }
