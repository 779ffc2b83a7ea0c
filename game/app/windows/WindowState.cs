namespace UIWindowManager.Windows;

public enum WindowState { Pending, Opening, Opened, Closing, Closed }
