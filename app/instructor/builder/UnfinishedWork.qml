import QtQuick
import Tavello.Instructor

Item {
    UnfinishedTeaching {}
}
